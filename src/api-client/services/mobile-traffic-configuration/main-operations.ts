/*
 * Builds the read and the JSON `PUT` for one end user's `main` configuration. Both use the same
 * path, and neither names a type for its answer.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getSubscriptionConfig, getGetSubscriptionConfigQueryKey, getGetSubscriptionConfigQueryOptions, useGetSubscriptionConfig } =
  read()('getSubscriptionConfig', '/mobile-traffic-configuration/v1/{endUserId}/main');
export const { updateSubscriptionConfig, getUpdateSubscriptionConfigMutationOptions, useUpdateSubscriptionConfig } =
  write()('PUT', 'updateSubscriptionConfig', '/mobile-traffic-configuration/v1/{endUserId}/main', 'json');
