import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getAgreement, getGetAgreementQueryKey, getGetAgreementQueryOptions, useGetAgreement } =
  read<unknown>()('getAgreement', '/employee-payment/v1/agreement?msisdn&productOfferId');
export const { createAgreement, getCreateAgreementMutationOptions, useCreateAgreement } =
  write<unknown, unknown>()('POST', 'createAgreement', '/employee-payment/v1/agreement', 'json');
export const { cancelAgreement, getCancelAgreementMutationOptions, useCancelAgreement } =
  write<unknown>()('DELETE', 'cancelAgreement', '/employee-payment/v1/agreement?msisdn&productOfferId');
