import { captureException } from '@/core/captureException';

let unfinished: Promise<void> | undefined;

/** The login whose browser is open, or whose answer is being taken up. There is one at most, and it never fails. */
export const getUnfinishedLogin = () => unfinished;

/** Holds back other logins, also those that would begin by themselves, until this one has ended. */
export function runLogin(login: () => Promise<unknown>): Promise<void> {
  unfinished = login()
    .then(() => undefined, captureException)
    .finally(() => {
      unfinished = undefined;
    });
  return unfinished;
}
