import { getMsisdn } from '@/core/format/phoneNumbers';
import {
  type OpenPhoneNumberPicker,
  type OpenUserPicker,
  usePhoneNumberPickerScreenDelegate,
  useSimTypePickerScreenDelegate,
  useUserPickerScreenDelegate,
} from './pickerDelegates';
import {
  type CartItemFields,
  findPendingItem,
  hasPendingOrder,
  hasSingleChangeSubscription,
  type ShoppingCartItem,
} from './shoppingCart';
import { useOrderedItem } from './useOrderedItem';
import { useInitialSimType } from './useShoppingCartState';

type Step = () => void;

export function useOnPickSimType(onDone: Step, openSimTypePicker: Step) {
  const { fill } = useOrderedItem();
  return useSimTypePickerScreenDelegate(openSimTypePicker, (simType) => {
    fill({ simType });
    onDone();
  });
}

export function useOnPickUser(
  onDone: (cart: ShoppingCartItem[]) => void,
  openUserPicker: OpenUserPicker,
): Step {
  const { fill } = useOrderedItem();
  const { showPicker } = useUserPickerScreenDelegate(openUserPicker, undefined, (userId) =>
    onDone(fill({ userId })),
  );
  return showPicker;
}

function useOnPickPhoneNumber(onDone: Step, openNumberPicker: OpenPhoneNumberPicker, pickUser: Step) {
  const { fill } = useOrderedItem();
  const { showPicker } = usePhoneNumberPickerScreenDelegate(
    openNumberPicker,
    undefined,
    undefined,
    (number, type, userId) => {
      fill({ msisdn: getMsisdn(number), type, userId });
      if (userId) onDone();
      else pickUser();
    },
  );
  return showPicker;
}

interface CartSteps {
  /** The chosen plan was all that was missing, and the cart holds nothing but this change. */
  onSingleChangeReady: Step;
  /** The chosen plan was all that was missing, in any other cart. */
  onCartReady: Step;
  /** A picker has added what was missing. */
  onItemReady: Step;
  openNumberPicker: OpenPhoneNumberPicker;
  openUserPicker: OpenUserPicker;
  onSimTypeReady: Step;
  openSimTypePicker: Step;
}

interface ChosenPlan {
  productId: number;
  productName?: string;
  /** What gets the plan, where it isn't a new subscription. */
  item?: CartItemFields;
  /** The number of a new subscription. Without one the customer chooses it next. */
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
  const { begin, fill } = useOrderedItem();
  const simType = useInitialSimType();
  const simTypePicker = useOnPickSimType(onSimTypeReady, openSimTypePicker);
  const pickUser = useOnPickUser(
    (cart) => (hasPendingOrder(cart) ? simTypePicker.showPicker() : onItemReady()),
    openUserPicker,
  );
  const pickNumber = useOnPickPhoneNumber(onItemReady, openNumberPicker, pickUser);

  return ({ productId, productName, item, ...newSubscription }: ChosenPlan): void => {
    begin(item ?? { ...newSubscription, type: 'new', simType });
    const cart = fill({ newSubscriptionProductId: productId, newSubscriptionName: productName });
    const pending = findPendingItem(cart);
    if (pending && !pending.msisdn) pickNumber(productId);
    else if (pending && !pending.userId) pickUser();
    else if (pending) simTypePicker.showPicker();
    else if (hasSingleChangeSubscription(cart)) onSingleChangeReady();
    else onCartReady();
  };
}
