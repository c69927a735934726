/*
 * Confirms a payment and starts one, without types for the bodies or answers.
 */
import { write } from '../../scheme/write';

export const { confirmPayment, getConfirmPaymentMutationOptions, useConfirmPayment } =
  write()('POST', 'confirmPayment', '/payment-connect/v1/confirm', 'json');
/**
 * `main-operations.ts` exports the same three names, so the import path decides which one is used.
 */
export const { startPayment, getStartPaymentMutationOptions, useStartPayment } =
  write()('POST', 'startPayment', '/payment-connect/v1/transactions?');
