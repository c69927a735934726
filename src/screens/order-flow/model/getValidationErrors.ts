import type { MobileOrderValidation } from '@/api-client/services/mobile-order/types';
import { formatMsisdn } from '@/core/format/phoneNumbers';

/** Why the service refuses an order. Of several subscriptions, each reason names the one that it is about. */
export function getValidationErrors(validation: MobileOrderValidation): string[] {
  const { changedSubscriptions, newSubscriptions, importedSubscriptions } = validation;
  const subscriptions = [changedSubscriptions, newSubscriptions, importedSubscriptions].flatMap(
    (list) => list ?? [],
  );
  return subscriptions.flatMap(({ msisdn, validationErrors = [] }) =>
    validationErrors.map(({ message }) =>
      msisdn && subscriptions.length > 1 ? `${formatMsisdn(msisdn)}: ${message}` : message,
    ),
  );
}
