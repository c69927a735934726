import { useRoute } from '@react-navigation/native';
import { getMsisdn } from '@/core/format/phoneNumbers';
import { useLastingValue } from '@/screens/shared/useLastingValue';
import {
  type OpenPhoneNumberPicker,
  type OpenUserPicker,
  usePhoneNumberPickerScreenDelegate,
  useSimTypePickerScreenDelegate,
  useUserPickerScreenDelegate,
} from './pickerDelegates';
import {
  type CartItemFields,
  hasPendingOrder,
  hasSingleChangeSubscription,
  type ShoppingCartItem,
} from './shoppingCart';
import { useFillCartItem, useInitialSimType } from './useShoppingCartState';

type Step = () => void;
/** Writes what was chosen into the item that is being ordered. */
type Fill = (fields: CartItemFields) => ShoppingCartItem[];

export function useOnPickSimType(onDone: Step, openSimTypePicker: Step, fill: Fill) {
  return useSimTypePickerScreenDelegate(openSimTypePicker, (simType) => {
    fill({ simType });
    onDone();
  });
}

function useOnPickUser(onDone: Step, openUserPicker: OpenUserPicker, fill: Fill): Step {
  const { showPicker } = useUserPickerScreenDelegate(openUserPicker, undefined, (userId) => {
    fill({ userId });
    onDone();
  });
  return showPicker;
}

function useOnPickPhoneNumber(
  onDone: Step,
  openNumberPicker: OpenPhoneNumberPicker,
  pickUser: Step,
  fill: Fill,
) {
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

/** The item that this page orders, with all that was chosen for it so far. Other pages order others meanwhile. */
function useOwnItem() {
  const item$ = useLastingValue<CartItemFields>(`ordered on ${useRoute().key}`);
  const fillCartItem = useFillCartItem();
  const fill: Fill = (fields) => {
    const item = item$.get() ?? {};
    item$.set({ ...item, ...fields });
    return fillCartItem(item, fields);
  };
  return { begin: item$.set, fill };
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
  const { begin, fill } = useOwnItem();
  const simType = useInitialSimType();
  const simTypePicker = useOnPickSimType(onSimTypeReady, openSimTypePicker, fill);
  const pickUser = useOnPickUser(simType ? onItemReady : simTypePicker.showPicker, openUserPicker, fill);
  const pickNumber = useOnPickPhoneNumber(onItemReady, openNumberPicker, pickUser, fill);

  return ({ productId, productName, item, ...newSubscription }: ChosenPlan): void => {
    begin(item ?? { ...newSubscription, type: 'new', simType });
    const cart = fill({ newSubscriptionProductId: productId, newSubscriptionName: productName });
    if (hasPendingOrder(cart)) {
      if (item?.msisdn ?? newSubscription.msisdn) pickUser();
      else pickNumber(productId);
    } else if (hasSingleChangeSubscription(cart)) onSingleChangeReady();
    else onCartReady();
  };
}
