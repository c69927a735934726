import { captureException } from './captureException';

const clearers: (() => void)[] = [];
let endedLogins = 0;

/**
 * For a module's own variable that holds something of the customer: `clear` runs when the login ends. What lies in the
 * service locator or the query cache needs none, as both end with the login.
 */
export function atLoginEnd(clear: () => void): void {
  clearers.push(clear);
}

/**
 * For work that may outlast the login: the returned function tells whether the login has ended since. A service call
 * fails if its answer comes after that end, so it needs this only where a failure changes something too.
 */
export function watchLoginEnd(): () => boolean {
  const endedBefore = endedLogins;
  return () => endedLogins > endedBefore;
}

export function clearAfterLogin(): void {
  endedLogins += 1;
  for (const clear of clearers) {
    try {
      clear();
    } catch (error) {
      captureException(error);
    }
  }
}
