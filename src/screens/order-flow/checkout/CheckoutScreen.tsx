import { useEffectEvent, useLayoutEffect } from 'react';
import { useGetLoggedInCustomer } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { HeaderButton } from '@/design-system/components/HeaderButton';
import { makeButton, makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useIsSending } from '@/screens/shared/changing/useIsSending';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { ShoppingCartItem } from '@/screens/shop/model/shoppingCart';
import { useCleanUpCart } from '@/screens/shop/model/useCleanUpCart';
import {
  useMarkShoppingCartItemAsIncomplete,
  useRemoveAllItemsFromShoppingCart,
  useShoppingCartItemCount,
  useShoppingCartState,
} from '@/screens/shop/model/useShoppingCartState';
import { confirmPrompt } from './confirmPrompt';
import { makeCartItemCard } from './makeCartItemCard';
import { type CartItemFacts, useShoppingCartDataSource } from './useShoppingCartDataSource';

type Navigation = ScreenProps<'CheckoutScreen'>['navigation'];

/** The button in the header that empties the cart. */
function useEmptyCartButton(navigation: Navigation, canEmpty: boolean): void {
  const emptyCart = useRemoveAllItemsFromShoppingCart();
  const askToEmpty = useEffectEvent(() =>
    confirmPrompt({
      header: getString('checkout_summary_empty_cart'),
      textBody: getString('checkout_summary_empty_cart_confirm'),
      confirmText: getString('checkout_summary_empty'),
      onConfirm: () => {
        emptyCart();
        navigation.goBack();
      },
    }),
  );
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: canEmpty
        ? () => (
            <HeaderButton
              type="tertiary"
              icon="TrashcanIcon"
              label=""
              accessibilityLabel={getString('checkout_summary_empty')}
              onPress={() => askToEmpty()}
            />
          )
        : undefined,
    });
  }, [navigation, canEmpty]);
}

/** The cart: what it holds, and the way to order it. */
export function CheckoutScreen({ navigation }: ScreenProps<'CheckoutScreen'>) {
  const { cart, dispatcher } = useShoppingCartState();
  const itemCount = useShoppingCartItemCount();
  const items = useShoppingCartDataSource();
  const { data: self } = useGetLoggedInCustomer();
  const markAsIncomplete = useMarkShoppingCartItemAsIncomplete();
  // The cart can't be changed while it is being ordered, since the order would still have the old items.
  const isOrdering = useObservable(useIsSending('cart')) === true;
  const isLoading = isOrdering || items.some(({ isPending, error }) => isPending && !error);
  useCleanUpCart();
  useEmptyCartButton(navigation, cart.length > 0 && !isOrdering);

  const askToRemove = ({ newSubscriptionProductId, newSubscriptionName, msisdn }: ShoppingCartItem) =>
    confirmPrompt({
      textBody: getString('checkout_summary_remove__format', { item: newSubscriptionName }),
      confirmText: getString('generic_yes'),
      cancelText: getString('generic_no'),
      onConfirm: () => {
        const left = dispatcher({ type: 'REMOVE_ITEM', prodId: newSubscriptionProductId, msisdn });
        if (!left.length) navigation.goBack();
      },
    });
  const change = (
    { type, userId, subscriptionType, customerSegmentId }: ShoppingCartItem,
    msisdn: string,
  ) => {
    if (!navigation.isFocused()) return;
    // Only the fields that don't change in the cart: the others may have changed before the customer makes the choice.
    const item = { msisdn, type, subscriptionType, customerSegmentId };
    if (type !== 'change') {
      const params = { msisdn, subscriptionType, customerSegmentId, item };
      navigation.navigate('ChangeShoppingCartItemBottomSheetScreen', params);
      return;
    }
    markAsIncomplete(msisdn);
    navigation.navigate('AvailableSubscriptionsScreen', { usePendingOrder: true, item: { ...item, userId } });
  };

  const makeCards = (facts: CartItemFacts): ContentItem[] => {
    const { item, error, refetch } = facts;
    const { msisdn } = item;
    const card = makeCartItemCard(facts, {
      ownUserId: self?.userId,
      onRemove: () => askToRemove(item),
      onChange: msisdn ? () => change(item, msisdn) : undefined,
    });
    return error ? [card, makeReadErrorCard(error, refetch, { key: `${card.key}_error` })] : [card];
  };
  const addMore: ContentItem = {
    type: 'canvasButtonDynamic',
    key: 'addMore',
    props: {
      type: 'secondary',
      label: getString('checkout_summary_add_more'),
      alignment: 'left',
      onPress: () => navigation.popTo('AvailableSubscriptionsScreen', {}),
    },
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        { data: isLoading ? [makeSpinner('loading', 'large')] : [...items.flatMap(makeCards), addMore] },
      ])}
      stickyFooter={makeButton('footer_continue', {
        label: getString('generic_continue'),
        disabled: isLoading || !itemCount,
        onPress: () => navigation.isFocused() && navigation.navigate('FFOrderSubscriptionScreen', {}),
      })}
    />
  );
}
