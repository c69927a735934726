import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';

export interface AddressChoice {
  /** The address's number as the preference holds it. */
  id: string;
  addressLine?: string;
  subscriptionNames: string[];
}

/** One entry for each address, with the names of its subscriptions. */
export const makeAddressChoices = (
  addressIds: readonly number[],
  subscriptions: readonly Pick<FixedSubscription, 'address' | 'subscriptionName'>[] = [],
): AddressChoice[] =>
  addressIds.map((id) => {
    const there = subscriptions.filter(({ address }) => address?.addressId === id);
    return {
      id: String(id),
      addressLine: there[0]?.address?.addressLine1,
      subscriptionNames: there
        .flatMap(({ subscriptionName }) => subscriptionName ?? [])
        .sort((one, other) => one.localeCompare(other)),
    };
  });
