import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { ContactDetails, ContactDetailsChange, CustomerRecord, CustomerSearch, CustomerSearchResult, NewEmailAddress, NewPhoneNumber, VerificationCode } from './types';

export const { getLoggedInCustomer, getGetLoggedInCustomerQueryKey, getGetLoggedInCustomerQueryOptions, useGetLoggedInCustomer } =
  read<CustomerRecord>()('getLoggedInCustomer', '/customers/v1/', 'record');
export const { getBusinessSalesTeam, getGetBusinessSalesTeamQueryKey, getGetBusinessSalesTeamQueryOptions, useGetBusinessSalesTeam } =
  read()('getBusinessSalesTeam', '/customers/v1/business/sales-team');
export const { getContactDetailsWithBelmoIdFromHeader, getGetContactDetailsWithBelmoIdFromHeaderQueryKey, getGetContactDetailsWithBelmoIdFromHeaderQueryOptions, useGetContactDetailsWithBelmoIdFromHeader } =
  read<ContactDetails>()('getContactDetailsWithBelmoIdFromHeader', '/customers/v1/contactdetails?', 'record');
export const { updateContactDetailsWithBelmoFromHeader, getUpdateContactDetailsWithBelmoFromHeaderMutationOptions, useUpdateContactDetailsWithBelmoFromHeader } =
  write<unknown, ContactDetailsChange>()('PUT', 'updateContactDetailsWithBelmoFromHeader', '/customers/v1/contactdetails', 'form');
export const { validateEmailCodeAndUpdateEmailAddress, getValidateEmailCodeAndUpdateEmailAddressMutationOptions, useValidateEmailCodeAndUpdateEmailAddress } =
  write<unknown, NewEmailAddress & VerificationCode>()('PUT', 'validateEmailCodeAndUpdateEmailAddress', '/customers/v1/contactdetails/verification/email', 'form');
export const { sendEmailVerificationCode, getSendEmailVerificationCodeMutationOptions, useSendEmailVerificationCode } =
  write<unknown, NewEmailAddress>()('POST', 'sendEmailVerificationCode', '/customers/v1/contactdetails/verification/send/email', 'form');
export const { sendSmsVerificationCode, getSendSmsVerificationCodeMutationOptions, useSendSmsVerificationCode } =
  write<unknown, NewPhoneNumber>()('POST', 'sendSmsVerificationCode', '/customers/v1/contactdetails/verification/send/sms', 'form');
export const { validateSmsCodeAndUpdatePhoneNumber, getValidateSmsCodeAndUpdatePhoneNumberMutationOptions, useValidateSmsCodeAndUpdatePhoneNumber } =
  write<unknown, NewPhoneNumber & VerificationCode>()('PUT', 'validateSmsCodeAndUpdatePhoneNumber', '/customers/v1/contactdetails/verification/sms', 'form');
export const { unsubscribeEmailNewsLetter, getUnsubscribeEmailNewsLetterMutationOptions, useUnsubscribeEmailNewsLetter } =
  write()('PUT', 'unsubscribeEmailNewsLetter', '/customers/v1/email/unsubscribe', 'json');
export const { deleteContactDetailsForCustomer, getDeleteContactDetailsForCustomerMutationOptions, useDeleteContactDetailsForCustomer } =
  write()('DELETE', 'deleteContactDetailsForCustomer', '/customers/v1/internal/contactdetails/belmoids/{belmoId}?communicationPurposeId&addressTypeId');
export const { getCustomerWithPersonalInformation, getGetCustomerWithPersonalInformationQueryKey, getGetCustomerWithPersonalInformationQueryOptions, useGetCustomerWithPersonalInformation } =
  read()('getCustomerWithPersonalInformation', '/customers/v1/internal/customer-with-personal-info', 'private');
export const { getAddressByFarId, getGetAddressByFarIdQueryKey, getGetAddressByFarIdQueryOptions, useGetAddressByFarId } =
  read()('getAddressByFarId', '/customers/v1/internal/farids/{p1}/address');
export const { getContactDetailsByBelmoIdInternal, getGetContactDetailsByBelmoIdInternalQueryKey, getGetContactDetailsByBelmoIdInternalQueryOptions, useGetContactDetailsByBelmoIdInternal } =
  read()('getContactDetailsByBelmoIdInternal', '/customers/v1/internal/belmoids/{belmoId}/contactdetails?');
export const { createCustomerCard, getCreateCustomerCardQueryKey, getCreateCustomerCardQueryOptions, useCreateCustomerCard } =
  read()('createCustomerCard', '/customers/v1/internal/belmoids/{belmoId}/customercards');
export const { getUserIdByBelmo, getGetUserIdByBelmoQueryKey, getGetUserIdByBelmoQueryOptions, useGetUserIdByBelmo } =
  read()('getUserIdByBelmo', '/customers/v1/internal/belmoids/{belmoId}/userid');
export const { getUserIdByMasterId, getGetUserIdByMasterIdQueryKey, getGetUserIdByMasterIdQueryOptions, useGetUserIdByMasterId } =
  read()('getUserIdByMasterId', '/customers/v1/internal/masterids/{p1}/userid');
export const { getUserIdByOrgNr, getGetUserIdByOrgNrQueryKey, getGetUserIdByOrgNrQueryOptions, useGetUserIdByOrgNr } =
  read()('getUserIdByOrgNr', '/customers/v1/internal/organizationnumbers/{p1}/userid');
export const { internalSearchCustomers, getInternalSearchCustomersQueryKey, getInternalSearchCustomersQueryOptions, useInternalSearchCustomers } =
  read()('internalSearchCustomers', '/customers/v1/internal/search?');
export const { internalSearchCustomersAsPost, getInternalSearchCustomersAsPostMutationOptions, useInternalSearchCustomersAsPost } =
  write()('POST', 'internalSearchCustomersAsPost', '/customers/v1/internal/search', 'raw');
export const { getUserIdByUserId, getGetUserIdByUserIdQueryKey, getGetUserIdByUserIdQueryOptions, useGetUserIdByUserId } =
  read()('getUserIdByUserId', '/customers/v1/internal/userids/{p1}');
export const { getContactDetailsWithUserId, getGetContactDetailsWithUserIdQueryKey, getGetContactDetailsWithUserIdQueryOptions, useGetContactDetailsWithUserId } =
  read()('getContactDetailsWithUserId', '/customers/v1/internal/userids/{p1}/contactdetails');
export const { getCustomerByNameAndBirthdateAndPostalCode, getGetCustomerByNameAndBirthdateAndPostalCodeQueryKey, getGetCustomerByNameAndBirthdateAndPostalCodeQueryOptions, useGetCustomerByNameAndBirthdateAndPostalCode } =
  read<CustomerSearchResult, CustomerSearch>()('getCustomerByNameAndBirthdateAndPostalCode', '/customers/v1/search?firstName&lastName&birthDate&postalCode', 'optional', 'private');
export const { getCustomerByUserId, getGetCustomerByUserIdQueryKey, getGetCustomerByUserIdQueryOptions, useGetCustomerByUserId } =
  read<CustomerRecord>()('getCustomerByUserId', '/customers/v1/userids/{userId}', 'record', 'private');
