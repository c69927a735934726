import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getUserNotificationSubscriptions, getGetUserNotificationSubscriptionsQueryKey, getGetUserNotificationSubscriptionsQueryOptions, useGetUserNotificationSubscriptions } =
  read<unknown>()('getUserNotificationSubscriptions', '/app-push-subscription/v1/');
export const { createUserNotificationSubscription, getCreateUserNotificationSubscriptionMutationOptions, useCreateUserNotificationSubscription } =
  write<unknown, unknown>()('POST', 'createUserNotificationSubscription', '/app-push-subscription/v1/', ['deviceToken', 'deviceOS', 'deviceDescription?']);
export const { deleteUserDeviceSubscription, getDeleteUserDeviceSubscriptionMutationOptions, useDeleteUserDeviceSubscription } =
  write<unknown>()('DELETE', 'deleteUserDeviceSubscription', '/app-push-subscription/v1/{deviceToken}');
