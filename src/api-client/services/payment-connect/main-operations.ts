import { write } from '../../scheme/write';
import type { NewPayment, StartedPayment } from './types';

export const { startPayment, getStartPaymentMutationOptions, useStartPayment } =
  write<StartedPayment, NewPayment>()('POST', 'startPayment', '/payment-connect/v1/transactions', 'form');
