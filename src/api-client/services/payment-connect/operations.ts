/*
 * Follows up payments that exist: by an invoice's `kid`, by `transactionRef` or by
 * `transactionId`. These are separate keys, and each path accepts just the one it names.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { InvoicePayment } from './types';

/**
 * One `kid` can have several payments, so the answer is a list and a caller has to choose among
 * them by `startTime` or `status`.
 */
export const { getPaymentByKid, getGetPaymentByKidQueryKey, getGetPaymentByKidQueryOptions, useGetPaymentByKid } =
  read<InvoicePayment[]>()('getPaymentByKid', '/payment-connect/v1/transactions/kids/{kid}', 'list');
export const { getTransaction, getGetTransactionQueryKey, getGetTransactionQueryOptions, useGetTransaction } =
  read()('getTransaction', '/payment-connect/v1/transactions/refs/{transactionRef}');
export const { selectPaymentMethod, getSelectPaymentMethodMutationOptions, useSelectPaymentMethod } =
  write()('POST', 'selectPaymentMethod', '/payment-connect/v1/transactions/refs/{transactionRef}/paymentmethod', 'json');
export const { getRedirectUrlsForTransactionRef, getGetRedirectUrlsForTransactionRefQueryKey, getGetRedirectUrlsForTransactionRefQueryOptions, useGetRedirectUrlsForTransactionRef } =
  read()('getRedirectUrlsForTransactionRef', '/payment-connect/v1/transactions/refs/{transactionRef}/urls', 'private');
/**
 * Takes `transactionId` directly after `transactions`, whereas the read above takes
 * `transactionRef` after `refs`.
 */
export const { getRedirectUrlsForTransaction, getGetRedirectUrlsForTransactionQueryKey, getGetRedirectUrlsForTransactionQueryOptions, useGetRedirectUrlsForTransaction } =
  read()('getRedirectUrlsForTransaction', '/payment-connect/v1/transactions/{transactionId}/urls', 'private');
