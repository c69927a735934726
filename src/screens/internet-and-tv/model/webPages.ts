import { type RemoteKey, remoteText } from '@/core/remote-config/remoteConfig';

/** The operator's page of that kind for one subscription. Empty where the page isn't configured. */
export const getPageOfSubscription = (page: RemoteKey, subscriptionId: string): string =>
  remoteText(page).replace('{id}', () => encodeURIComponent(subscriptionId));
