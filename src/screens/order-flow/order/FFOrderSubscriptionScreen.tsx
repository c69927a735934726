import { isSameDay } from 'date-fns';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackOrderSummaryView } from '@/access/analytics/events';
import { createOrderUsingPOST } from '@/api-client';
import { toggleElement } from '@/core/arrays';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { useCurrentTrackingIdentifier } from '@/framework/navigation/tracking';
import type { ScreenProps } from '@/framework/navigation/types';
import { addOnServices } from '@/screens/add-on-services/model/addOnServices';
import { failureOf } from '@/screens/shared/failureOf';
import { makeMissingContent, nothingToRead } from '@/screens/shared/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { useChange } from '@/screens/shared/useChange';
import { useTerms } from '@/screens/shared/useTerms';
import { isSameNumber } from '@/screens/shop/model/shoppingCart';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import { useBankIdLogin } from '../model/useBankIdLogin';
import type { OrderedSubscription } from '../routes';
import { makeOrderSummaryContent } from './makeOrderSummaryContent';
import { isDeselected } from './makePriceSummary';
import { makeSubscriptionOrderFooter } from './makeSubscriptionOrderFooter';
import { completeOrder, type DeselectedProduct, isOrderItem, type OrderItem } from './orderRequest';
import { useChangedSubscriptions } from './useChangedSubscriptions';
import { useFinishOrder } from './useFinishOrder';
import { useMarkOrderedPlans } from './useMarkOrderedPlans';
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

/** A new plan also changes extra products, usage limits and security products. */
const outdated = [
  'mobile-order',
  'intelligent-decisions',
  'security-subscriptions',
  ...addOnServices,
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
    outdated,
    // After a failure the cart still holds everything, but a given change only this screen.
    { closesItself: !changeSubscriptions },
  );
  // Kept in state, since the cart is emptied while this screen is still visible.
  const items = (isBusy && sentItems) || presentItems;
  const { order, lines, customer, isPending, prices, problems, error, refetch, refetchFacts } =
    useOrderSummaryDataSource(items);
  const { isCorporate, isPending: isNoticePending } = useChangedSubscriptions(items);
  const finishOrder = useFinishOrder();
  const markPlans = useMarkOrderedPlans();
  const [expandedLines, setExpandedLines] = useState<readonly string[]>([]);
  const [deselectedProducts, setDeselectedProducts] = useState<readonly DeselectedProduct[]>([]);
  const [chosenDates, setChosenDates] = useState<Readonly<Record<string, Date>>>({});
  // Who comes back the next day may have chosen one that is gone.
  const importDates = Object.fromEntries(
    Object.entries(chosenDates).filter(([, date]) =>
      order?.portTimes?.availablePortingDates?.some((available) => isSameDay(available, date)),
    ),
  );
  const isShown = !!order && !isPending && !isNoticePending && !error && !problems;
  const isOrderable = isShown && prices.areCurrent;
  // Not the lines: what a plan includes may arrive late, and is no part of what is agreed to.
  const terms = useTerms(isShown ? order.validation : undefined);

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
    if (isShown) trackView(isCorporate);
  }, [isShown, isCorporate]);

  const sendOrder = () => {
    // During a login with BankID, another tab of the browser may have added to the cart.
    if (!isOrderable || isBusy || !terms.areTermsAccepted) return;
    // Since the choice, another plan may have taken the place of the one that makes a product dearer.
    const removed = deselectedProducts.filter(({ inventoryId, msisdn }) =>
      lines.some(
        (line) =>
          isSameNumber(line.msisdn, msisdn) &&
          line.productsThatWillLoseCampaign.some((product) => product.inventoryId === inventoryId),
      ),
    );
    setSentItems(items);
    markPlans(items, 'LOADING');
    run({
      send: () => createOrderUsingPOST(completeOrder(order.request, removed, importDates)),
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
    if (!items.length) return makeMissingContent(nothingToRead, { isBusy });
    if (isBusy || !(problems || error)) return makeLoadingSection('loading', 'large');
    if (!problems) return [makeReadErrorCard(error, refetch)];
    return [
      makeErrorCard(getString('generic_error'), problems, {
        key: 'problems',
        action: {
          title: getString('generic_back'),
          action: () => navigation.goBack(),
        },
      }),
    ];
  };
  const selectProduct = (inventoryId: string, msisdn: string) =>
    setDeselectedProducts((products) =>
      isDeselected(products, inventoryId, msisdn)
        ? products.filter((product) => !isDeselected([product], inventoryId, msisdn))
        : [...products, { inventoryId, msisdn }],
    );
  const makeSections = (): ScreenSection[] =>
    items.length && isShown && !isBusy
      ? [
          ...makeOrderSummaryContent({
            lines,
            customer,
            portTimes: order.portTimes,
            getImportDate: (msisdn) => importDates[removePrefixesIfNeeded(msisdn)] ?? order.earliestDate,
            onChooseImportDate: (msisdn, date) =>
              setChosenDates((dates) => ({ ...dates, [removePrefixesIfNeeded(msisdn)]: date })),
            expandedLines,
            onToggleLine: (key) => setExpandedLines((keys) => toggleElement(keys, key)),
            deselectedProducts,
            onSelectProduct: selectProduct,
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
        items.length && isShown && !isBusy
          ? makeSubscriptionOrderFooter({
              ...terms,
              needsStepUp,
              isDisabled: !isOrderable,
              onConfirm: needsStepUp ? logInWithBankId : sendOrder,
            })
          : undefined
      }
    />
  );
}
