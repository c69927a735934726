import { useEffect } from 'react';
import type { ScrollingList } from './useScrollByKeyboard';

const control = 'a[href], button, input, textarea, select, [tabindex="0"]';

/**
 * Arrow keys scroll what holds the focus. A list that is longer than its place and has nothing to press takes it itself;
 * not all browsers see to that.
 */
export function useScrollByKeyboard(list: ScrollingList): void {
  useEffect(() => {
    const node = list.current?.getScrollableNode?.() as HTMLElement | undefined;
    const content = node?.firstElementChild;
    if (!node || !content) return;
    const judge = () => {
      const isNeeded = node.scrollHeight > node.clientHeight && !content.querySelector(control);
      if (isNeeded) node.tabIndex = 0;
      else node.removeAttribute('tabindex');
    };
    const observer = new ResizeObserver(judge);
    observer.observe(node);
    observer.observe(content);
    return () => observer.disconnect();
  }, [list]);
}
