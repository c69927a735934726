import { getMsisdn } from '@/core/format/phoneNumbers';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import {
  type OpenPhoneNumberPicker,
  type OpenUserPicker,
  usePhoneNumberPickerScreenDelegate,
  useSimTypePickerScreenDelegate,
  useUserPickerScreenDelegate,
} from './pickerDelegates';
import { hasPendingOrder, hasSingleChangeSubscription } from './shoppingCart';
import { useInitialSimType, useShoppingCartState } from './useShoppingCartState';

type Step = () => void;

export function useOnPickSimType(onDone: Step, openSimTypePicker: Step) {
  const { dispatcher } = useShoppingCartState();
  return useSimTypePickerScreenDelegate(openSimTypePicker, (simType) => {
    dispatcher({ type: 'UPDATE_PENDING_ITEM', item: { simType } });
    onDone();
  });
}

function useOnPickUser(onDone: Step, openUserPicker: OpenUserPicker): Step {
  const { dispatcher } = useShoppingCartState();
  const { showPicker } = useUserPickerScreenDelegate(openUserPicker, undefined, (userId) => {
    dispatcher({ type: 'UPDATE_PENDING_ITEM', item: { userId } });
    onDone();
  });
  return showPicker;
}

function useOnPickPhoneNumber(onDone: Step, openNumberPicker: OpenPhoneNumberPicker, pickUser: Step) {
  const { dispatcher } = useShoppingCartState();
  const { showPicker } = usePhoneNumberPickerScreenDelegate(
    openNumberPicker,
    undefined,
    undefined,
    (number, type, userId) => {
      dispatcher({ type: 'UPDATE_PENDING_ITEM', item: { msisdn: getMsisdn(number), type, userId } });
      if (userId) onDone();
      else pickUser();
    },
  );
  return showPicker;
}

interface CartSteps {
  onSingleChangeReady: Step;
  onCartReady: Step;
  onItemReady: Step;
  openNumberPicker: OpenPhoneNumberPicker;
  openUserPicker: OpenUserPicker;
  onSimTypeReady: Step;
  openSimTypePicker: Step;
}

interface ChosenPlan {
  productId: number;
  productName?: string;
  /** Without one the customer chooses it next. */
  msisdn?: string;
  subscriptionType?: string;
  customerSegmentId?: number;
}

/**
 * Puts a chosen plan into the cart and leads through the pickers for what the item still lacks: its number, its user
 * and, where eSIM can be ordered, its SIM type.
 */
export function useAddProductToShoppingCart({
  onSingleChangeReady,
  onCartReady,
  onItemReady,
  openNumberPicker,
  openUserPicker,
  onSimTypeReady,
  openSimTypePicker,
}: CartSteps) {
  const preferences = usePreferencesService();
  const { dispatcher } = useShoppingCartState();
  const simType = useInitialSimType();
  const simTypePicker = useOnPickSimType(onSimTypeReady, openSimTypePicker);
  const pickUser = useOnPickUser(simType ? onItemReady : simTypePicker.showPicker, openUserPicker);
  const pickNumber = useOnPickPhoneNumber(onItemReady, openNumberPicker, pickUser);

  return ({ productId, productName, msisdn, subscriptionType, customerSegmentId }: ChosenPlan): void => {
    const product = { newSubscriptionProductId: productId, newSubscriptionName: productName };
    const pickMissing = () => (msisdn ? pickUser() : pickNumber(productId));
    if (!hasPendingOrder(preferences.get('shoppingCartContent'))) {
      const item = { ...product, msisdn, type: 'new' as const, simType, subscriptionType, customerSegmentId };
      dispatcher({ type: 'ADD', item });
      pickMissing();
      return;
    }
    const cart = dispatcher({ type: 'UPDATE_PENDING_ITEM', item: product });
    if (hasPendingOrder(cart)) pickMissing();
    else if (hasSingleChangeSubscription(cart)) onSingleChangeReady();
    else onCartReady();
  };
}
