import type { StreamingBundle } from '@/api-client/services/lyndaro/types';
import { isNotFound } from '@/screens/shared/reading/failureOf';

interface BundleList {
  bundles: Pick<StreamingBundle, 'status'>[] | undefined;
  isLoading?: boolean;
  error?: unknown;
}

/** Whether the customer has a streaming bundle; nobody does while the list is on its way. */
export const hasLyndaroSubscription = ({ bundles, isLoading, error }: BundleList): boolean =>
  !isLoading && !isNotFound(error) && Boolean(bundles?.some(({ status }) => status !== 'INACTIVE'));
