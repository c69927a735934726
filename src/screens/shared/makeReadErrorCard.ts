import { getErrorDescription } from '@/core/errors';
import { getString } from '@/core/texts/getString';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';

/** Stands in for what couldn't be read, and reads it again. */
export const makeReadErrorCard = (error: unknown, onRetry: () => unknown, key = 'read_error') =>
  makeErrorCard(getString('generic_error'), getErrorDescription(error), undefined, key, {
    title: getString('generic_try_again'),
    action: () => void onRetry(),
  });
