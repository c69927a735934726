import { getFacadeBundles } from '@/api-client';
import type { StreamingBundles } from '@/api-client/services/lyndaro/types';
import { isNotFound } from '@/screens/shared/reading/failureOf';

/**
 * Every reader of the bundles passes it as `queryFn`, since they share one cached answer. The service answers "not
 * found" when the customer has no bundle. Errors aren't saved on the device, but an empty list is, so that the next
 * start doesn't wait for it.
 */
export const readBundles = ({ signal }: { signal: AbortSignal }): Promise<StreamingBundles> =>
  getFacadeBundles(undefined, signal).catch((error) => {
    if (isNotFound(error)) return { subscribedBundles: [] };
    throw error;
  });
