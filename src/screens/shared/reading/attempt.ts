import { UnexpectedAnswer } from '@/api-client/scheme/requestFunction';
import { captureException } from '@/core/captureException';
import { toError } from '@/core/errors';

const reported = new Set<string>();

/**
 * Builds a part of a page, so that a malformed record in an answer breaks this part alone. What `make` throws is returned
 * as the `error`, as a failed read has one.
 */
export function attempt<Made>(
  make: () => Made,
): { data: Made; error: null } | { data: undefined; error: Error } {
  try {
    return { data: make(), error: null };
  } catch (caught) {
    const { message } = toError(caught);
    // Once, since it fails again each time the page is drawn.
    if (!reported.has(message)) captureException(caught);
    reported.add(message);
    return { data: undefined, error: new UnexpectedAnswer(message) };
  }
}
