import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useAddProductToShoppingCart } from '@/screens/shop/model/useAddProductToShoppingCart';

/** Puts a plan into the cart, asks for what is missing and ends at the checkout. */
export function useAddPlanToCart() {
  const navigation = useAppNavigation();
  const goToCheckout = () => navigation.popTo('CheckoutScreen');
  return useAddProductToShoppingCart({
    onSingleChangeReady: goToCheckout,
    onCartReady: goToCheckout,
    onItemReady: goToCheckout,
    openNumberPicker: (params) =>
      navigation.navigate('OrderSubscriptionStack', { screen: 'TransferPhoneNumberScreen', params }),
    openUserPicker: (params) =>
      navigation.navigate('OrderSubscriptionStack', { screen: 'UserSelectionScreen', params }),
    onSimTypeReady: goToCheckout,
    openSimTypePicker: () =>
      navigation.navigate('OrderSubscriptionStack', { screen: 'SimTypeSelectionScreen' }),
  });
}
