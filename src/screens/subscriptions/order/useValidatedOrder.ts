import { createOrderUsingPOST, validateOrderUsingPOST } from '@/api-client';
import type { MobileOrder } from '@/api-client/services/mobile-order/types';
import { getString } from '@/core/texts/getString';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { getValidationErrors } from '@/screens/order-flow/model/getValidationErrors';
import { useBankIdLogin } from '@/screens/order-flow/model/useBankIdLogin';
import { ask, NOTHING_SENT } from '@/screens/shared/changing/sendNow';

/**
 * "Validate, then order", for the `send` of `useChange`. Where the order needs a login with BankID, that opens and nothing
 * is ordered yet; `sendAgain` runs after it.
 */
export function useValidatedOrder(sendAgain: () => void) {
  const navigation = useAppNavigation();
  const [hasBankId, logIn] = useBankIdLogin(sendAgain);

  return async (order: MobileOrder) => {
    const validation = await ask(validateOrderUsingPOST(order));
    const problems = getValidationErrors(validation);
    if (problems.length) throw new Error(problems.join('\n'));
    if (validation.bankIdAccessTokenRequired && !hasBankId) {
      // Once the customer has left the page, nothing would be ordered after the login, so they get an error instead.
      if (!navigation.isFocused())
        throw new Error(getString('OrderSubscriptionScreen:bankid_required_feedback_card_description'));
      logIn();
      return NOTHING_SENT;
    }
    return createOrderUsingPOST(order);
  };
}
