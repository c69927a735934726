import { getErrorDescription } from '@/core/errors';
import { getString } from '@/core/texts/getString';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { failureOf } from './failureOf';

export interface ReadErrorCard {
  /** What couldn't be read. */
  title?: string;
  /** Takes the place of the service's own words. */
  description?: string;
  key?: string;
  /** Takes the place of "Try again". */
  button?: string;
}

/** Shown in place of data that couldn't be read, with a button to try again. */
export function makeReadErrorCard(
  error: unknown,
  onRetry: (() => unknown) | undefined,
  {
    title = getString('generic_error'),
    description = getErrorDescription(error),
    // Several of these cards may stand in one list.
    key = `read_error ${title}`,
    button = getString('generic_try_again'),
  }: ReadErrorCard = {},
) {
  const { errorCode } = failureOf(error);
  return makeErrorCard(title, description, {
    info: errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode }),
    key,
    action: onRetry && { title: button, action: () => void onRetry() },
  });
}
