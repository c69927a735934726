import { useState } from 'react';
import { useGetMobileSubscription } from '@/api-client';
import { toggleElement, withoutTheUndefined } from '@/core/arrays';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { useCleanUpCart } from '@/screens/shop/model/useCleanUpCart';
import { useShoppingCartItemCount } from '@/screens/shop/model/useShoppingCartState';
import { makeShoppingCartFooter } from '../model/makeShoppingCartFooter';
import { listLosses, useDowngradeInfoFromVarpo } from './downgradeInfo';
import { makeAvailableSubscriptionsContent } from './makeAvailableSubscriptionsContent';
import { useAddPlanToCart } from './useAddPlanToCart';
import { useAvailablePlans } from './useAvailablePlans';
import { useGetMoreInfoContent } from './useGetMoreInfoContent';

/** Plans for the subscription that is being changed or, without one, for new subscriptions. */
function useAvailableSubscriptionScreenDataSource(msisdn: string | undefined) {
  const current = useGetMobileSubscription(msisdn && getPrefixForMsisdn(msisdn));
  const plans = useAvailablePlans(msisdn);
  const queries = msisdn === undefined ? [plans] : [current, plans];
  return {
    current: current.data,
    families: withoutTheUndefined(plans.data),
    answer: plans,
    isPending: queries.some(({ isPending }) => isPending),
    error: queries.map(failureWithoutData).find(Boolean),
    refetch: () => Promise.all(queries.map(({ refetch }): Promise<unknown> => refetch())),
  };
}

/** The choice of a plan, for a new subscription or for one that is in the cart already. */
export function AvailableSubscriptionsScreen({
  params,
  navigation,
}: ScreenProps<'AvailableSubscriptionsScreen'>) {
  const { item, usePendingOrder = false } = params;
  const cartItemCount = useShoppingCartItemCount();
  const changedMsisdn = item?.type === 'change' ? item.msisdn : undefined;
  const { current, families, answer, isPending, error, refetch } =
    useAvailableSubscriptionScreenDataSource(changedMsisdn);
  const { notes, areNotesAwaited } = useDowngradeInfoFromVarpo();
  const addPlan = useAddPlanToCart();
  const moreInfo = useGetMoreInfoContent();
  const [discountIndex, setDiscountIndex] = useState(0);
  const [expandedPlans, setExpandedPlans] = useState<readonly number[]>([]);

  // Both titles are set: the cart can lead from the change of an item back to this page, to order another subscription.
  useTitle(
    getString(
      usePendingOrder
        ? 'AvailableSubscriptionsScreen:screen_title_change'
        : 'available_subscription_screen_title',
    ),
  );
  useCleanUpCart(!item);

  // The plan may need a warning first.
  const isLocked = current !== undefined && areNotesAwaited;
  const selectPlan = (newSubscriptionProductId: number, newSubscriptionName: string) => {
    if (isLocked || !navigation.isFocused()) return;
    if (current && listLosses(notes, current.subscriptionProductId, newSubscriptionProductId).length)
      navigation.navigate('ChangeSubscriptionDowngradeInfo', {
        currentSubscriptionProductId: current.subscriptionProductId,
        currentSubscriptionName: current.name ?? '',
        newSubscriptionProductId,
        newSubscriptionName,
        item,
      });
    else addPlan({ productId: newSubscriptionProductId, productName: newSubscriptionName, item });
  };

  const makeSections = (): ScreenSection[] => {
    if (error) return [{ data: [makeReadErrorCard(error, refetch)] }];
    if (isPending) return [{ data: makeLoadingSection('loading', 'large') }];
    const sections = makeAvailableSubscriptionsContent({
      families,
      answer,
      current,
      isForCartItem: usePendingOrder,
      isLocked,
      discountIndex,
      onChooseDiscount: setDiscountIndex,
      expandedPlans,
      onTogglePlan: (id) => setExpandedPlans((ids) => toggleElement(ids, id)),
      onSelectPlan: selectPlan,
      onOpenSegment: (customerSegmentId) =>
        navigation.navigate('SegmentDetailsScreen', {
          customerSegmentId,
          // Only for a change. New broadband gets a number of its own, not the one that was chosen for a voice
          // subscription.
          ...(changedMsisdn && { msisdn: changedMsisdn, item }),
        }),
    });
    return [...sections, ...moreInfo];
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent(makeSections())}
      stickyFooter={makeShoppingCartFooter(cartItemCount, () => navigation.popTo('CheckoutScreen'))}
    />
  );
}
