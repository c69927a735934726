import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { EmployeePaymentAgreement, EmployeePaymentKey, EmployeePaymentStart, NewEmployeePayment } from './types';

export const { getAgreement, getGetAgreementQueryKey, getGetAgreementQueryOptions, useGetAgreement } =
  read<EmployeePaymentAgreement, EmployeePaymentKey>()('getAgreement', '/employee-payment/v1/agreement?msisdn&productOfferId', 'record');
export const { createAgreement, getCreateAgreementMutationOptions, useCreateAgreement } =
  write<EmployeePaymentStart, NewEmployeePayment>()('POST', 'createAgreement', '/employee-payment/v1/agreement', 'json');
export const { cancelAgreement, getCancelAgreementMutationOptions, useCancelAgreement } =
  write<unknown, never, EmployeePaymentKey>()('DELETE', 'cancelAgreement', '/employee-payment/v1/agreement?msisdn&productOfferId');
