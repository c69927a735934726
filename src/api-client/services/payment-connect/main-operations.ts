/*
 * Starts an invoice payment by posting a `NewPayment` as a form, not as JSON.
 */
import { write } from '../../scheme/write';
import type { NewPayment, StartPaymentResponse } from './types';

export const { startPayment, getStartPaymentMutationOptions, useStartPayment } =
  write<StartPaymentResponse, NewPayment>()('POST', 'startPayment', '/payment-connect/v1/transactions', 'form');
