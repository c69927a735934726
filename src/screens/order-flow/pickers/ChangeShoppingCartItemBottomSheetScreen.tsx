import { useState } from 'react';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { useOnPickSimType, useOnPickUser } from '@/screens/shop/model/useAddProductToShoppingCart';
import { useOrderedItem } from '@/screens/shop/model/useOrderedItem';
import { useMarkShoppingCartItemAsIncomplete } from '@/screens/shop/model/useShoppingCartState';

type Part = 'USER' | 'SUBSCRIPTION' | 'SIM_TYPE';

/** Lets the customer choose which part of a new subscription in the cart to change. */
export function ChangeShoppingCartItemBottomSheetScreen({
  params: { msisdn, subscriptionType = '', customerSegmentId, item = { msisdn } },
  navigation,
}: ScreenProps<'ChangeShoppingCartItemBottomSheetScreen'>) {
  const [part, setPart] = useState<Part>('USER');
  const canChooseSim = useFeature('featureFlagESimOptionInOrderFlow');
  const { begin } = useOrderedItem();
  const markAsIncomplete = useMarkShoppingCartItemAsIncomplete();
  const goToCheckout = () => navigation.popTo('CheckoutScreen');
  const pickUser = useOnPickUser(goToCheckout, () =>
    navigation.navigate('OrderSubscriptionStack', { screen: 'UserSelectionScreen', params: {} }),
  );
  const simTypePicker = useOnPickSimType(goToCheckout, () =>
    navigation.navigate('OrderSubscriptionStack', { screen: 'SimTypeSelectionScreen' }),
  );

  // Replaces the sheet in one step: if the checkout beneath got the focus in between, it would mark the item as
  // complete again.
  const choosePlan = () => {
    const hasOwnScreen = ['HYBRID', 'MBB'].includes(subscriptionType);
    if (hasOwnScreen && customerSegmentId)
      navigation.replace('SegmentDetailsScreen', { customerSegmentId, item });
    else navigation.replace('AvailableSubscriptionsScreen', { usePendingOrder: true, item });
  };
  const choose: Record<Part, () => void> = {
    USER: pickUser,
    SUBSCRIPTION: choosePlan,
    SIM_TYPE: simTypePicker.showPicker,
  };
  const confirm = () => {
    if (!navigation.isFocused()) return;
    begin(item);
    markAsIncomplete(msisdn);
    choose[part]();
  };

  const makeChoice = (value: Part, key: string, description: string) => ({
    key,
    description,
    selected: part === value,
    onPress: () => setPart(value),
  });
  return (
    <BaseBottomSheetScreen
      onDismiss={() => navigation.pop()}
      content={[
        {
          title: getString('checkout_summary_change_title'),
          data: [
            makeChoiceCard('changeSubscriptionConfig', 'radioButtonItem', [
              makeChoice('USER', 'changeUser', getString('checkout_summary_change_user')),
              makeChoice(
                'SUBSCRIPTION',
                'changeSubscription',
                getString('checkout_summary_change_subscription'),
              ),
              ...(canChooseSim
                ? [makeChoice('SIM_TYPE', 'changeSimType', getString('checkout_summary_change_simtype'))]
                : []),
            ]),
            makeButton('confirm_button', { label: getString('generic_confirm'), onPress: confirm }),
          ],
        },
      ]}
    />
  );
}
