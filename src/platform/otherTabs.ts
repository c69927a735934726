import type { Unsubscribe } from './types';

/** Tells the new text of a preference that another tab of the browser has changed, or null. A phone has no tabs. */
export const onChangeInOtherTab =
  (_preference: string, _listener: (text: string | null) => void): Unsubscribe =>
  () => {};
