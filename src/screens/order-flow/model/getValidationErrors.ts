import type { MobileOrderValidation } from '@/api-client/services/mobile-order/types';

/** Why the service refuses an order. */
export const getValidationErrors = (validation: MobileOrderValidation): string[] =>
  [validation.changedSubscriptions, validation.newSubscriptions, validation.importedSubscriptions]
    .flatMap((subscriptions) => subscriptions ?? [])
    .flatMap(({ validationErrors }) => validationErrors ?? [])
    .map(({ message }) => message);
