import { getErrorDescription } from '@/core/errors';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { failureOf } from './failureOf';

/** Stands where a service had something to show, with what it says of its failure. */
export function makeFailedCard(title: TextKey, error: unknown, key?: string) {
  const { errorCode } = failureOf(error);
  const info = errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode });
  return makeErrorCard(getString(title), getErrorDescription(error), info, key);
}
