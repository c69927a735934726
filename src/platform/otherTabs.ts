import type { Unsubscribe } from './types';

/** Tells the new text of a preference that another tab of the browser has changed, or null. A phone has no tabs. */
export const onChangeInOtherTab =
  (_preference: string, _listener: (text: string | null) => void): Unsubscribe =>
  () => {};

/** Runs the task, unless another tab of the browser is running one of this name: then the result is `undefined`. */
export const runInOneTab = <Result>(
  _name: string,
  task: () => Promise<Result>,
): Promise<Result | undefined> => task();

/** Tells that another tab has changed a text of the key-value store. */
export const onStoreChangeInOtherTab =
  (_key: string, _listener: () => void): Unsubscribe =>
  () => {};

/** Tells the browser's other tabs which services' answers a change has invalidated. */
export const tellOtherTabs = (_services: readonly string[]): void => {};

export const onInvalidatedInOtherTab =
  (_listener: (services: readonly string[]) => void): Unsubscribe =>
  () => {};
