import { useEffect, useEffectEvent, useState } from 'react';
import { trackOrderSummaryView } from '@/access/analytics/events';
import { createOrderUsingPOST } from '@/api-client';
import { toggleElement } from '@/core/arrays';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { useCurrentTrackingIdentifier } from '@/framework/navigation/tracking';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import { invalidatedByAddOnChange } from '@/screens/subscriptions/model/invalidatedByAddOnChange';
import { useBankIdLogin } from '../model/useBankIdLogin';
import type { OrderedSubscription } from '../routes';
import type { OrderSummaryItem } from './makeOrderLines';
import { makeOrderSummaryContent } from './makeOrderSummaryContent';
import { makeSubscriptionOrderFooter } from './makeSubscriptionOrderFooter';
import { completeOrder, isOrderItem, type OrderItem } from './orderRequest';
import { useChangedSubscriptions } from './useChangedSubscriptions';
import { useFinishOrder } from './useFinishOrder';
import { useMarkOrderedPlans } from './useMarkOrderedPlans';
import { useOrderChoices } from './useOrderChoices';
import { useOrderSummaryDataSource } from './useOrderSummaryDataSource';

/** What is to be ordered: the given changes, or else what the cart holds. */
function useOrderItems(given: OrderedSubscription[] | undefined): OrderItem[] {
  const { cart } = useShoppingCartState();
  if (!given) return cart.filter(isOrderItem);
  return given.map(({ productId, ...change }) => ({
    ...change,
    type: 'change',
    newSubscriptionProductId: productId,
  }));
}

/** Tells analytics when the summary shows, and again when the subscription turns out to be a company's. */
function useTrackView(lines: readonly OrderSummaryItem[], isReady: boolean, isCorporate: boolean): void {
  const analyticsService = useAnalyticsService();
  const pageName = useCurrentTrackingIdentifier() ?? 'order_subscription_confirm';
  const trackView = useEffectEvent((corporate: boolean) =>
    trackOrderSummaryView(analyticsService, pageName, corporate, {
      products: lines.map((line) => ({
        name: line.newSubscriptionName,
        price: line.newSubscriptionPrice,
        category: 'Subscription',
        count: 1,
        oldProductName: line.oldSubscriptionName,
      })),
    }),
  );
  useEffect(() => {
    if (isReady) trackView(isCorporate);
  }, [isReady, isCorporate]);
}

/** A new plan also changes extra products, usage limits and security products. */
const invalidated = [
  'mobile-order',
  'intelligent-decisions',
  'security-subscriptions',
  ...invalidatedByAddOnChange,
] as const;

/** The summary of an order with its prices, and the button that sends it. */
export function FFOrderSubscriptionScreen({
  params: { changeSubscriptions },
  navigation,
}: ScreenProps<'FFOrderSubscriptionScreen'>) {
  const presentItems = useOrderItems(changeSubscriptions);
  const [sentItems, setSentItems] = useState<OrderItem[]>();
  const { isBusy, run } = useChange(
    changeSubscriptions ? `plan of ${changeSubscriptions.map(({ msisdn }) => msisdn)}` : 'cart',
    invalidated,
    // After a failure, the cart still has its items. Changes that were given as parameters are only here, so the screen
    // stays.
    { closesItself: !changeSubscriptions },
  );
  // Kept in state, since the cart is emptied while this screen is still visible.
  const items = (isBusy && sentItems) || presentItems;
  const { order, lines, customer, isPending, prices, problems, error, refetch, refetchFacts } =
    useOrderSummaryDataSource(items);
  const { isCorporate, isPending: isNoticePending } = useChangedSubscriptions(items);
  const finishOrder = useFinishOrder();
  const markPlans = useMarkOrderedPlans();
  const choices = useOrderChoices(lines, order?.portTimes);
  const [expandedLines, setExpandedLines] = useState<readonly string[]>([]);
  const isReady = !!order && !isPending && !isNoticePending && !error && !problems;
  const isOrderable = isReady && prices.areCurrent;
  // Not the lines: what a plan includes may arrive late, and is no part of what is agreed to.
  const acceptance = useTerms(isReady ? order.validation : undefined);
  useTrackView(lines, isReady, isCorporate);

  const sendOrder = () => {
    // During a login with BankID, another tab of the browser may have added to the cart.
    if (!isOrderable || isBusy || !acceptance.areTermsAccepted) return;
    setSentItems(items);
    markPlans(items, 'LOADING');
    run({
      send: () =>
        createOrderUsingPOST(completeOrder(order.request, choices.deselectedProducts, choices.importDates)),
      describeSuccess: () => {
        markPlans(items, 'SUCCESS');
        return finishOrder({ items, lines, isCorporate, isFromCart: !changeSubscriptions });
      },
      describeFailure: (failure) => ({
        title: failureOf(failure).httpMessage ?? getString('generic_error'),
        nextScreen: 'popThis',
      }),
    });
  };
  const [hasBankId, logInWithBankId] = useBankIdLogin(sendOrder);
  const needsStepUp = order?.validation.bankIdAccessTokenRequired === true && !hasBankId;

  const makeMessage = (): ContentItem[] => {
    if (!items.length) return makeMissingContent([], { isBusy });
    if (problems && !isBusy)
      return [
        makeErrorCard(getString('generic_error'), problems, {
          key: 'problems',
          action: { title: getString('generic_back'), action: () => navigation.goBack() },
        }),
      ];
    if (error && !isBusy) return [makeReadErrorCard(error, refetch)];
    return makeLoadingSection('loading', 'large');
  };
  const isShown = items.length > 0 && isReady && !isBusy;
  const makeSections = (): ScreenSection[] =>
    isShown
      ? [
          ...makeOrderSummaryContent({
            lines,
            customer,
            portTimes: order.portTimes,
            ...choices,
            getImportDate: (msisdn) => choices.findImportDate(msisdn) ?? order.earliestDate,
            expandedLines,
            onToggleLine: (key) => setExpandedLines((keys) => toggleElement(keys, key)),
          }),
          { key: 'price_problem', data: [prices.problem] },
        ]
      : [{ key: 'message', data: makeMessage() }];
  return (
    <Screen
      layout="default"
      refreshHandlers={[error || prices.problem ? refetch : refetchFacts]}
      content={makeScreenContent(makeSections())}
      listFooter={
        isShown
          ? makeSubscriptionOrderFooter({
              ...acceptance,
              needsStepUp,
              isDisabled: !isOrderable,
              onConfirm: needsStepUp ? logInWithBankId : sendOrder,
            })
          : undefined
      }
    />
  );
}
