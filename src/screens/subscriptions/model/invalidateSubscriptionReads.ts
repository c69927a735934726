import type { QueryClient } from '@tanstack/react-query';

/** Whatever tells of a subscription's SIM cards, users, numbers and extras. */
const services = [
  '/esim/',
  '/handsets/',
  '/mobile-product/',
  '/mobile-self-service/',
  '/mobile-subscription/',
  '/mobile-traffic-configuration/',
];

/** After any change, also one that seems to have failed: it may have reached the service. What shows is read again. */
export const invalidateSubscriptionReads = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({
    predicate: ({ queryKey: [path] }) => services.some((service) => String(path).startsWith(service)),
  });
