import { getFacadeBundles } from '@/api-client';
import type { StreamingBundles } from '@/api-client/services/lyndaro/types';
import { isNotFound } from '@/screens/shared/failureOf';

/**
 * Every reader of the bundles passes it as `queryFn`, since they share one cached answer. To have no bundle is told
 * as "not found"; as an answer it is saved, and the next start needn't wait for it.
 */
export const readBundles = ({ signal }: { signal: AbortSignal }): Promise<StreamingBundles> =>
  getFacadeBundles(undefined, signal).catch((error) => {
    if (isNotFound(error)) return { subscribedBundles: [] };
    throw error;
  });
