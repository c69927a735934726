import { useEffect } from 'react';
import type { ScrollingList } from './useScrollByKeyboard';

const control = 'a[href], button, input, textarea, select, [tabindex="0"]';

/**
 * Arrow keys scroll the list or carousel that holds the focus. If nothing in it can take the focus, it must be able to
 * itself, which not all browsers arrange. Looked at anew after each render: a button may come without a change of size.
 */
export function useScrollByKeyboard(list: ScrollingList): void {
  useEffect(() => {
    const node = list.current?.getScrollableNode?.() as HTMLElement | undefined;
    const content = node?.firstElementChild;
    if (!node || !content) return;
    const judge = () => {
      const isLonger = node.scrollHeight > node.clientHeight || node.scrollWidth > node.clientWidth;
      if (isLonger && !content.querySelector(control)) node.tabIndex = 0;
      else node.removeAttribute('tabindex');
    };
    const observer = new ResizeObserver(judge);
    observer.observe(node);
    observer.observe(content);
    return () => observer.disconnect();
  });
}
