import type { StreamingBundle } from '@/api-client/services/lyndaro/types';
import { isNotFound } from '@/screens/shared/failureOf';

/** Whether the customer has a streaming bundle; nobody does while the list is on its way. */
export const hasLyndaroSubscription = (
  bundles: Pick<StreamingBundle, 'status'>[] | undefined,
  isLoading: boolean,
  error?: unknown,
): boolean =>
  !isLoading && !isNotFound(error) && Boolean(bundles?.some(({ status }) => status !== 'INACTIVE'));
