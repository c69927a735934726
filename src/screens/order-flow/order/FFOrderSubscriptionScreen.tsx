import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackOrderSummaryView } from '@/access/analytics/events';
import { useAAL3 } from '@/access/useAAL3';
import { createOrderUsingPOST, useGetContactDetailsWithBelmoIdFromHeader } from '@/api-client';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection, StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { useCurrentTrackingIdentifier } from '@/framework/navigation/tracking';
import type { ScreenProps } from '@/framework/navigation/types';
import { failureOf } from '@/screens/shared/failureOf';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { useChange } from '@/screens/shared/useChange';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import type { OrderedSubscription } from '../routes';
import { makeOrderSummaryContent } from './makeOrderSummaryContent';
import { completeOrder, type DeselectedProduct, isOrderItem, type OrderItem } from './orderRequest';
import { trackOrderedSubscriptions } from './trackOrderedSubscriptions';
import { useChangedSubscriptions } from './useChangedSubscriptions';
import { useOrderSummary } from './useOrderSummary';
import { useRecentlyOrderedPlans } from './useRecentlyOrderedPlans';

/** What is to be ordered: a given change, or else what the cart holds. */
function useOrderItems(given: OrderedSubscription[] | undefined): OrderItem[] {
  const { cart } = useShoppingCartState();
  return given
    ? given.map(({ productId, ...change }) => ({
        ...change,
        type: 'change',
        newSubscriptionProductId: productId,
      }))
    : cart.filter(isOrderItem);
}

const toggle = <Key,>(keys: readonly Key[], key: Key, isSame: (a: Key, b: Key) => boolean = Object.is) =>
  keys.some((other) => isSame(other, key)) ? keys.filter((other) => !isSame(other, key)) : [...keys, key];

/** The last look at an order with its prices, and the button that sends it. */
export function FFOrderSubscriptionScreen({
  params: { changeSubscriptions },
  navigation,
}: ScreenProps<'FFOrderSubscriptionScreen'>) {
  const currentItems = useOrderItems(changeSubscriptions);
  const [sentItems, setSentItems] = useState<OrderItem[]>();
  const { isBusy, run } = useChange(
    ['mobile-order', 'mobile-self-service', 'mobile-subscription', 'mobile-product'],
    {
      closesItself: true,
    },
  );
  // The cart is emptied while this still shows.
  const items = (isBusy && sentItems) || currentItems;
  const { order, lines, customer, isPending, error, refetch } = useOrderSummary(items);
  const { isCorporate } = useChangedSubscriptions(items);
  const contactDetails = useGetContactDetailsWithBelmoIdFromHeader();
  const { dispatcher } = useShoppingCartState();
  const markPlans = useRecentlyOrderedPlans();
  const analyticsService = useAnalyticsService();
  const openLink = useLinkOpener();
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) => navigation.navigate('Intro', params));
  const [isWaitingForStepUp, setIsWaitingForStepUp] = useState(false);
  const [areTermsAccepted, setAreTermsAccepted] = useState(false);
  const [expandedLines, setExpandedLines] = useState<readonly string[]>([]);
  const [deselectedProducts, setDeselectedProducts] = useState<readonly DeselectedProduct[]>([]);
  const [importDates, setImportDates] = useState<Readonly<Record<string, Date>>>({});

  const isReady = !!order && !isPending && !error && !isBusy;
  const needsStepUp = order?.validation.bankIdAccessTokenRequired === true && !hasAAL3;

  const pageName = useCurrentTrackingIdentifier() ?? 'order_subscription_confirm';
  const trackView = useEffectEvent(() =>
    trackOrderSummaryView(analyticsService, pageName, isCorporate, {
      products: lines.map((line) => ({
        name: line.newSubscriptionName,
        price: line.newSubscriptionPrice,
        category: 'Subscription',
        count: 1,
        oldProductName: line.type === 'CHANGE' ? line.oldSubscriptionName : undefined,
      })),
    }),
  );
  const isShown = !!order && !isPending && !error;
  useEffect(() => {
    if (isShown) trackView();
  }, [isShown]);

  const finishOrder = () => {
    trackOrderedSubscriptions(analyticsService, lines, isCorporate);
    markPlans(items, 'SUCCESS');
    if (!changeSubscriptions)
      for (const { newSubscriptionProductId: prodId, msisdn } of items)
        dispatcher({ type: 'REMOVE_ITEM', prodId, msisdn });
    const [first] = items;
    return {
      description: getString(
        'order_subscription_confirmation_success_screen_description_with_email__format',
        {
          email: contactDetails.data?.emailAddress ?? getString('generic_unknown'),
        },
      ),
      orderAnalytics: first && {
        order_category: 'mobile_subscription' as const,
        order_id: String(first.newSubscriptionProductId),
        new_product_name: first.newSubscriptionName ?? lines[0]?.newSubscriptionName,
        order_type: first.type === 'change' ? ('change' as const) : ('new' as const),
      },
    };
  };
  const sendOrder = () => {
    if (!isReady) return;
    setSentItems(items);
    markPlans(items, 'LOADING');
    run({
      send: () => createOrderUsingPOST(completeOrder(order.request, deselectedProducts, importDates)),
      onSuccess: finishOrder,
      // Back to the cart, which still holds everything.
      onFailure: (failure) => ({ title: failureOf(failure).httpMessage, nextScreen: 'popThis' }),
    });
  };

  const confirm = () => {
    if (!needsStepUp) {
      sendOrder();
      return;
    }
    setIsWaitingForStepUp(true);
    requestAAL3();
  };
  const returnFromStepUp = useEffectEvent(() => {
    if (!isWaitingForStepUp) return;
    setIsWaitingForStepUp(false);
    if (hasAAL3) sendOrder();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) returnFromStepUp();
  }, [isFocused]);

  const makeSections = (): ScreenSection[] => {
    if (!items.length) {
      const card = makeFeedbackCard(
        getString('empty_view_default_title'),
        getString('empty_view_default_subtitle'),
        'info',
      );
      return [{ type: 'blank', key: 'empty', data: [card] }];
    }
    if (error) return [{ type: 'blank', key: 'error', data: [makeReadErrorCard(error, refetch)] }];
    if (!isReady)
      return [
        {
          type: 'blank',
          key: 'loading',
          data: [{ type: 'activityIndicator', key: 'loading_indicator', props: { size: 'large' } }],
        },
      ];
    return makeOrderSummaryContent({
      lines,
      customer,
      portTimes: order.portTimes,
      getImportDate: (msisdn) => importDates[removePrefixesIfNeeded(msisdn)] ?? order.earliestDate,
      onChooseImportDate: (msisdn, date) =>
        setImportDates((dates) => ({ ...dates, [removePrefixesIfNeeded(msisdn)]: date })),
      expandedLines,
      onToggleLine: (key) => setExpandedLines((keys) => toggle(keys, key)),
      deselectedProducts,
      onSelectProduct: (inventoryId, msisdn) =>
        setDeselectedProducts((products) =>
          toggle(
            products,
            { inventoryId, msisdn },
            (a, b) => a.inventoryId === b.inventoryId && a.msisdn === b.msisdn,
          ),
        ),
    });
  };

  const makeFooter = (): StackItem =>
    makeScreenStack(
      [
        {
          slotSeparatorSize: 'M',
          blocks: [
            {
              type: 'termsAndConditions',
              key: 'disclaimer_text',
              props: {
                html: getTerms(),
                checked: areTermsAccepted,
                onPress: () => setAreTermsAccepted((areAccepted) => !areAccepted),
                onHTMLLinkPress: openLink,
              },
            },
          ],
        },
        {
          slotSeparatorSize: 'M',
          blocks: needsStepUp
            ? [
                makeFeedbackCard(
                  getString('OrderSubscriptionScreen:bankid_required_feedback_card_title'),
                  getString('OrderSubscriptionScreen:bankid_required_feedback_card_description'),
                  'info',
                ),
              ]
            : [],
        },
        {
          blocks: [
            {
              type: 'button',
              key: 'footer_confirm',
              props: {
                type: 'primary',
                label: getString(
                  needsStepUp ? 'bankid_verification_screen_cta_button' : 'generic_confirm_purchase',
                ),
                disabled: !areTermsAccepted,
                onPress: confirm,
              },
            },
          ],
        },
      ],
      'footer_stack',
      { canvas: true },
    );
  return (
    <Screen
      layout="default"
      content={makeScreenContent(makeSections())}
      listFooter={items.length && isReady ? makeFooter() : undefined}
    />
  );
}
