import type { StreamingBundle } from '@/api-client/services/lyndaro/types';
import { failureOf } from '@/screens/shared/failureOf';

export const isNotFound = (error: unknown) => String(failureOf(error).httpStatus) === '404';

/** Whether the customer has a streaming bundle; nobody does while the list is on its way. */
export const hasLyndaroSubscription = (
  bundles: Pick<StreamingBundle, 'status'>[] | undefined,
  isLoading: boolean,
  error?: unknown,
): boolean =>
  !isLoading && !isNotFound(error) && Boolean(bundles?.some(({ status }) => status !== 'INACTIVE'));
