import { useEffect } from 'react';
import type { ScrollingList } from './useScrollByKeyboard';

const control = 'a[href], button, input, textarea, select, [tabindex="0"]';

/**
 * Arrow keys scroll the list that holds the focus. If nothing in a list can take the focus, the list itself must be able
 * to, which not all browsers arrange.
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
