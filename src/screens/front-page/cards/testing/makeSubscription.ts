import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';

export const makeSubscription = (changes: Partial<MobileSubscription> = {}): MobileSubscription => ({
  msisdn: '42130755',
  subscriptionId: 1,
  subscriptionProductId: 56122,
  subscriptionType: 'VOICE',
  roles: ['USER'],
  name: 'Skedra 10 GB',
  included: [{ trafficType: 'DATA', quotaType: 'PERIODIC', value: 10, unit: 'GB' }],
  ...changes,
});
