import { write } from '../../scheme/write';

export const { startPayment, getStartPaymentMutationOptions, useStartPayment } =
  write<unknown, unknown>()('POST', 'startPayment', '/payment-connect/v1/transactions', 'form');
