import { captureException } from './captureException';

const clearers: (() => void)[] = [];

/**
 * For a module's own variable that holds something of the customer: `clear` runs when the login ends. What lies in the
 * service locator or the query cache needs none, as both end with the login.
 */
export function atLoginEnd(clear: () => void): void {
  clearers.push(clear);
}

export function clearAfterLogin(): void {
  for (const clear of clearers) {
    try {
      clear();
    } catch (error) {
      captureException(error);
    }
  }
}
