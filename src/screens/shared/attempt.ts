import { UnexpectedAnswer } from '@/api-client/scheme/requestFunction';
import { captureException } from '@/core/captureException';
import { toError } from '@/core/errors';

const reported = new Set<string>();

/**
 * What `make` makes of a part of a page, or the failure as after a read: a malformed record in an answer then costs this
 * part alone.
 */
export function attempt<Made>(
  make: () => Made,
): { data: Made; error: null } | { data: undefined; error: Error } {
  try {
    return { data: make(), error: null };
  } catch (caught) {
    const { message } = toError(caught);
    // It would fail again each time the page is drawn.
    if (!reported.has(message)) captureException(caught);
    reported.add(message);
    return { data: undefined, error: new UnexpectedAnswer(message) };
  }
}
