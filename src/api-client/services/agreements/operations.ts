import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { Agreements } from './types';

export const { getAgreements, getGetAgreementsQueryKey, getGetAgreementsQueryOptions, useGetAgreements } =
  read<Agreements>()('getAgreements', '/agreements/v1/?textLanguage', 'record');
export const { removeIdSecurity, getRemoveIdSecurityMutationOptions, useRemoveIdSecurity } =
  write()('DELETE', 'removeIdSecurity', '/agreements/v1/idSecurity?textLanguage');
export const { addProductToIdSecurityAgreement, getAddProductToIdSecurityAgreementMutationOptions, useAddProductToIdSecurityAgreement } =
  write()('POST', 'addProductToIdSecurityAgreement', '/agreements/v1/idSecurity/products/{productId}?textLanguage');
export const { removeProductToIdSecurityAgreement, getRemoveProductToIdSecurityAgreementMutationOptions, useRemoveProductToIdSecurityAgreement } =
  write()('DELETE', 'removeProductToIdSecurityAgreement', '/agreements/v1/idSecurity/products/{productId}?textLanguage');
export const { createIdTheftInsurance, getCreateIdTheftInsuranceMutationOptions, useCreateIdTheftInsurance } =
  write()('POST', 'createIdTheftInsurance', '/agreements/v1/idTheftInsurance?textLanguage', 'json');
export const { removeIdTheftInsurance, getRemoveIdTheftInsuranceMutationOptions, useRemoveIdTheftInsurance } =
  write()('DELETE', 'removeIdTheftInsurance', '/agreements/v1/idTheftInsurance?textLanguage');
export const { createNuvelProduct, getCreateNuvelProductMutationOptions, useCreateNuvelProduct } =
  write()('POST', 'createNuvelProduct', '/agreements/v1/nuvelProduct?textLanguage', 'json');
export const { removeNuvelProduct, getRemoveNuvelProductMutationOptions, useRemoveNuvelProduct } =
  write()('DELETE', 'removeNuvelProduct', '/agreements/v1/nuvelProduct?textLanguage');
