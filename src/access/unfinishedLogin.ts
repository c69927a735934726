import { captureException } from '@/core/captureException';

let unfinished: Promise<void> | undefined;

/** The login whose browser is open or whose answer is being processed, if any. The promise never rejects. */
export const getUnfinishedLogin = () => unfinished;

/** Runs a login. No other may start until it has ended: `getUnfinishedLogin` tells. */
export function runLogin(login: () => Promise<unknown>): Promise<void> {
  unfinished = login()
    .then(() => undefined, captureException)
    .finally(() => {
      unfinished = undefined;
    });
  return unfinished;
}
