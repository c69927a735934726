import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import type { ContentItem } from '@/framework/content/types';
import { makeEmptyPageCard } from '@/screens/shared/makeEmptyPageCard';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import type { Reading } from '@/screens/shared/queryState';

/** Takes the place of a product that isn't read yet, couldn't be read, or isn't there any more. */
export function makeMissingProduct(
  { data, error, refetch }: Reading<unknown>,
  isBusy = false,
): ContentItem[] {
  // While it is ordered or cancelled, the product may move from one list to the other.
  if (isBusy || (data === undefined && !error)) return makeLoadingSection('loading');
  if (data === undefined) return [makeReadErrorCard(error, refetch)];
  return [makeEmptyPageCard()];
}
