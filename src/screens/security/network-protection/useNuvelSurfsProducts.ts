import { useState } from 'react';
import { getGetAllProductsQueryOptions } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { MobileProducts } from '@/api-client/services/mobile-product/types';
import { bySortOrder, withoutDuplicates } from '@/core/arrays';
import { getPrefixForMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import { stripHTMLFromText } from '@/core/format/stripHTMLFromText';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { lookupText } from '@/core/prices';
import { remoteList } from '@/core/remote-config/remoteConfig';
import { getProductReadMoreLink } from '@/screens/add-on-services/model/productTexts';
import type { Service } from '@/screens/add-on-services/model/Service';
import { transformProductsToServices } from '@/screens/add-on-services/model/transformProductsToServices';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import {
  type MobileSubscriptionWithUser,
  useGetMobileSubscriptionsWithUser,
} from '@/screens/subscriptions/model/useGetMobileSubscriptionsWithUser';
import { useChangeLevel } from './useChangeLevel';

/** The levels of network protection that a number can have. */
export interface NuvelSurfUserEntry {
  msisdn: string;
  user: MobileSubscriptionWithUser['user'];
  products: Service[];
  /** The level that the subscription has, or has just asked for. */
  selectedId?: number;
  /** No other level can be chosen now. */
  isLocked: boolean;
  description?: string;
  readMoreLink?: string;
  includedProduct?: string;
}

/** Nothing for a subscription that can't have the protection. */
function makeNuvelSurfEntry(
  { msisdn, user }: Pick<MobileSubscriptionWithUser, 'msisdn' | 'user'>,
  answer: MobileProducts,
  familyIds: readonly number[],
  { chosenId, isLocked }: { chosenId: number | undefined; isLocked: boolean },
): NuvelSurfUserEntry | undefined {
  const { inventory, offers } = transformProductsToServices(answer, msisdn);
  const families = [...inventory, ...offers].filter(({ id }) => familyIds.includes(id));
  const listed = families.flatMap(({ data }) => data);
  // A level that is being cancelled may have been ordered again, or be on offer again at another price.
  const current = listed.filter(({ status }) => status !== 'CANCELING');
  const products = withoutDuplicates([...current, ...listed], ({ productId }) => productId).sort(bySortOrder);
  if (!products.length) return undefined;
  const owned = products.find(({ isInventory, status }) => isInventory && status !== 'CANCELING');
  const textOf = (find: (texts: Service['texts'] | undefined) => string | undefined) =>
    families.map(({ texts }) => find(texts)).find(Boolean);
  return {
    msisdn,
    user,
    products,
    selectedId: chosenId ?? owned?.productId,
    isLocked,
    description: textOf((texts) =>
      stripHTMLFromText(lookupText(texts, 'SUBSCRIPTION_FAMILY_BODYTEXT') ?? ''),
    ),
    readMoreLink: textOf(getProductReadMoreLink),
    includedProduct: products.find(({ includedInSubscription }) => includedInSubscription)?.name,
  };
}

/** The network protection of the customer's voice subscriptions, the primary number first. */
export function useNuvelSurfsProducts() {
  const [familyIds] = useState(() => remoteList('nuvelSurfFamilyId').map(Number));
  const [onboardingValues] = useOnboardingValuesPreference();
  const subscriptions = useGetMobileSubscriptionsWithUser();
  const isPrimary = ({ msisdn }: { msisdn: string }) =>
    isSameNumber(msisdn, onboardingValues?.primaryMobileSubscription);
  const numbers = (subscriptions.data ?? [])
    .filter(({ subscriptionType }) => subscriptionType === 'VOICE')
    .sort((one, other) => Number(isPrimary(other)) - Number(isPrimary(one)));
  const products = useReads(
    numbers.map(({ msisdn }) => getGetAllProductsQueryOptions(getPrefixForMsisdn(msisdn))),
  );
  const { findChoice, onOrder } = useChangeLevel(
    numbers.map(({ msisdn }) => msisdn),
    familyIds,
  );

  const entries = numbers.flatMap((subscription, index) => {
    const answer = products[index];
    if (!answer?.data) return [];
    const { chosenId, isOrdering } = findChoice(subscription.msisdn);
    // A press orders at once, at the price that shows.
    const isLocked = isOrdering || !checkAmounts(answer).areCurrent;
    return makeNuvelSurfEntry(subscription, answer.data, familyIds, { chosenId, isLocked }) ?? [];
  });
  return {
    usersWithProducts: entries,
    description: entries.map(({ description }) => description).find(Boolean),
    readMoreLink: entries.map(({ readMoreLink }) => readMoreLink).find(Boolean),
    isLoading:
      subscriptions.isPending ||
      // A failed read is repeated while the other numbers are shown.
      products.some(({ isPending, errorUpdateCount }) => isPending && !errorUpdateCount),
    answers: [...subscriptions.answers, ...products],
    /** Without these, a number or its latest prices are missing. */
    unread: [
      ...(subscriptions.error ? subscriptions.answers : []),
      ...products.filter((answer) => !answer.data || checkAmounts(answer).problem),
    ],
    refetch: () => Promise.all([subscriptions.refetch(), ...products.map((query) => query.refetch())]),
    onOrder,
  };
}
