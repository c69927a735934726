import type { StreamingBundle } from '@/api-client/services/lyndaro/types';
import { failureOf } from '../failureOf';

/** Whether the customer has a streaming bundle; nobody does while the list is on its way. */
export const hasLyndaroSubscription = (
  bundles: Pick<StreamingBundle, 'status'>[] | undefined,
  isLoading: boolean,
  error?: unknown,
): boolean =>
  !isLoading &&
  String(failureOf(error).httpStatus) !== '404' &&
  Boolean(bundles?.some(({ status }) => status !== 'INACTIVE'));
