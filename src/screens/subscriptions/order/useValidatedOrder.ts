import { useAAL3 } from '@/access/useAAL3';
import { createOrderUsingPOST, validateOrderUsingPOST } from '@/api-client';
import type { MobileOrder, MobileOrderValidation } from '@/api-client/services/mobile-order/types';
import { usePreference } from '@/core/preferences/usePreference';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { NOTHING_SENT } from '@/screens/shared/sendNow';

const findProblems = (validation: MobileOrderValidation) =>
  [validation.changedSubscriptions, validation.newSubscriptions, validation.importedSubscriptions]
    .flatMap((subscriptions = []) => subscriptions.flatMap(({ validationErrors = [] }) => validationErrors))
    .map(({ message }) => message);

/**
 * "Validate, then order", for the `send` of `useChange`. Where the order needs a stronger login the step-up opens and
 * nothing is ordered: the user is to press again.
 */
export function useValidatedOrder() {
  const navigation = useAppNavigation();
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) => navigation.navigate('Intro', params));

  return async (order: MobileOrder) => {
    const validation = await validateOrderUsingPOST(order);
    const problems = findProblems(validation);
    if (problems.length) throw new Error(problems.join('\n'));
    if (validation.bankIdAccessTokenRequired && !hasAAL3) {
      requestAAL3();
      return NOTHING_SENT;
    }
    return createOrderUsingPOST(order);
  };
}
