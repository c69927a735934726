import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { NewPushSubscription, PushSubscription } from './types';

export const { getUserNotificationSubscriptions, getGetUserNotificationSubscriptionsQueryKey, getGetUserNotificationSubscriptionsQueryOptions, useGetUserNotificationSubscriptions } =
  read<PushSubscription[]>()('getUserNotificationSubscriptions', '/app-push-subscription/v1/', 'list', 'private');
export const { createUserNotificationSubscription, getCreateUserNotificationSubscriptionMutationOptions, useCreateUserNotificationSubscription } =
  write<PushSubscription, NewPushSubscription>()('POST', 'createUserNotificationSubscription', '/app-push-subscription/v1/', ['deviceToken', 'deviceOS', 'deviceDescription?']);
export const { deleteUserDeviceSubscription, getDeleteUserDeviceSubscriptionMutationOptions, useDeleteUserDeviceSubscription } =
  write()('DELETE', 'deleteUserDeviceSubscription', '/app-push-subscription/v1/{deviceToken}');
