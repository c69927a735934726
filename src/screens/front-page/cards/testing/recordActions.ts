import type { ActionDelegate } from '../../types';

/** Writes down which action is called with what. */
export function recordActions() {
  const calls: unknown[][] = [];
  const actionDelegate = new Proxy({} as ActionDelegate, {
    get:
      (_, name) =>
      (...args: unknown[]) =>
        calls.push([name, ...args]),
  });
  return { calls, actionDelegate };
}
