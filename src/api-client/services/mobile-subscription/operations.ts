import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { Person, Receipt } from '../../shared-types';
import type { CallCircleChange, CallCircleValidation, MobileSubscription, MobileSubscriptionDetailed, MobileSubscriptionOrder, NewSubscriptionFilter, NumberValidation, RoamingStatus, SimCardActivation, SimCardReplacement, SubscriptionPrices, SubscriptionProductFamily, SubscriptionUserChange, SubscriptionUserIds } from './types';

export const { getMobileSubscriptions, getGetMobileSubscriptionsQueryKey, getGetMobileSubscriptionsQueryOptions, useGetMobileSubscriptions } =
  read<MobileSubscription[]>()('getMobileSubscriptions', '/mobile-subscription/v1/', 'list', { lists: ['roles'] });
export const { getConsumerFamilyCalculatorDetails, getGetConsumerFamilyCalculatorDetailsQueryKey, getGetConsumerFamilyCalculatorDetailsQueryOptions, useGetConsumerFamilyCalculatorDetails } =
  read()('getConsumerFamilyCalculatorDetails', '/mobile-subscription/v1/consumer-family/calculator/{calculatorId}/calculation-details');
export const { getConsumerFamilyUsersAndSubscriptions, getGetConsumerFamilyUsersAndSubscriptionsQueryKey, getGetConsumerFamilyUsersAndSubscriptionsQueryOptions, useGetConsumerFamilyUsersAndSubscriptions } =
  read()('getConsumerFamilyUsersAndSubscriptions', '/mobile-subscription/v1/consumer-family/eligible-persons');
export const { getSubscriptionById, getGetSubscriptionByIdQueryKey, getGetSubscriptionByIdQueryOptions, useGetSubscriptionById } =
  read()('getSubscriptionById', '/mobile-subscription/v1/internal/subscription-id/{subscriptionId}/basic');
export const { getMobileSubscription, getGetMobileSubscriptionQueryKey, getGetMobileSubscriptionQueryOptions, useGetMobileSubscription } =
  read<MobileSubscription>()('getMobileSubscription', '/mobile-subscription/v1/{endUserId}?textLanguage', 'record', { lists: ['roles'] });
export const { getAllMobileSubscriptionsForUser, getGetAllMobileSubscriptionsForUserQueryKey, getGetAllMobileSubscriptionsForUserQueryOptions, useGetAllMobileSubscriptionsForUser } =
  read<MobileSubscription[]>()('getAllMobileSubscriptionsForUser', '/mobile-subscription/v1/{endUserId}/all', 'list');
export const { getMobileSubscriptionSimple, getGetMobileSubscriptionSimpleQueryKey, getGetMobileSubscriptionSimpleQueryOptions, useGetMobileSubscriptionSimple } =
  read()('getMobileSubscriptionSimple', '/mobile-subscription/v1/{endUserId}/basic?textLanguage');
export const { getMobileSubscriptionDetailed, getGetMobileSubscriptionDetailedQueryKey, getGetMobileSubscriptionDetailedQueryOptions, useGetMobileSubscriptionDetailed } =
  read<MobileSubscriptionDetailed>()('getMobileSubscriptionDetailed', '/mobile-subscription/v1/{endUserId}/detailed?textLanguage', 'record', { lists: ['roles'] });
export const { getFixedMobileBroadbandDetails, getGetFixedMobileBroadbandDetailsQueryKey, getGetFixedMobileBroadbandDetailsQueryOptions, useGetFixedMobileBroadbandDetails } =
  read()('getFixedMobileBroadbandDetails', '/mobile-subscription/v1/{endUserId}/fmbb');
export const { getIncludedUsage, getGetIncludedUsageQueryKey, getGetIncludedUsageQueryOptions, useGetIncludedUsage } =
  read()('getIncludedUsage', '/mobile-subscription/v1/{endUserId}/included');
export const { getRoamingStatusByCountryCode, getGetRoamingStatusByCountryCodeQueryKey, getGetRoamingStatusByCountryCodeQueryOptions, useGetRoamingStatusByCountryCode } =
  read<RoamingStatus>()('getRoamingStatusByCountryCode', '/mobile-subscription/v1/{endUserId}/roaming/countrycodes/{countryIso}/status?textLanguage', 'record');
export const { getRoamingStatus, getGetRoamingStatusQueryKey, getGetRoamingStatusQueryOptions, useGetRoamingStatus } =
  read<RoamingStatus>()('getRoamingStatus', '/mobile-subscription/v1/{endUserId}/roaming/status?textLanguage', 'record');
export const { getAccountsForSubscriptions, getGetAccountsForSubscriptionsQueryKey, getGetAccountsForSubscriptionsQueryOptions, useGetAccountsForSubscriptions } =
  read()('getAccountsForSubscriptions', '/mobile-subscription/v1/{endUserId}/accounts');
export const { getKelvaraContactPerson, getGetKelvaraContactPersonQueryKey, getGetKelvaraContactPersonQueryOptions, useGetKelvaraContactPerson } =
  read()('getKelvaraContactPerson', '/mobile-subscription/v1/{endUserId}/business/contactperson');
export const { getMobileSubscriptionOwner, getGetMobileSubscriptionOwnerQueryKey, getGetMobileSubscriptionOwnerQueryOptions, useGetMobileSubscriptionOwner } =
  read<Person>()('getMobileSubscriptionOwner', '/mobile-subscription/v1/{endUserId}/owner', 'record', 'private');
export const { getMobileSubscriptionPayer, getGetMobileSubscriptionPayerQueryKey, getGetMobileSubscriptionPayerQueryOptions, useGetMobileSubscriptionPayer } =
  read<Person>()('getMobileSubscriptionPayer', '/mobile-subscription/v1/{endUserId}/payer', 'record', 'private');
export const { getMobileSubscriptionUser, getGetMobileSubscriptionUserQueryKey, getGetMobileSubscriptionUserQueryOptions, useGetMobileSubscriptionUser } =
  read<Person>()('getMobileSubscriptionUser', '/mobile-subscription/v1/{endUserId}/user', 'record', 'private');
export const { updateMobileSubscriptionUser, getUpdateMobileSubscriptionUserMutationOptions, useUpdateMobileSubscriptionUser } =
  write<Receipt, SubscriptionUserChange>()('PUT', 'updateMobileSubscriptionUser', '/mobile-subscription/v1/{endUserId}/user', 'form');
export const { getUserIds, getGetUserIdsQueryKey, getGetUserIdsQueryOptions, useGetUserIds } =
  read<SubscriptionUserIds>()('getUserIds', '/mobile-subscription/v1/{endUserId}/users?', 'record', 'private');
export const { getSimCardTypes, getGetSimCardTypesQueryKey, getGetSimCardTypesQueryOptions, useGetSimCardTypes } =
  read()('getSimCardTypes', '/mobile-subscription/v1/simcards/forms');
export const { addBarrring, getAddBarrringMutationOptions, useAddBarrring } =
  write()('POST', 'addBarrring', '/mobile-subscription/v1/{endUserId}/barring');
export const { removeBarring, getRemoveBarringMutationOptions, useRemoveBarring } =
  write()('DELETE', 'removeBarring', '/mobile-subscription/v1/{endUserId}/barring');
export const { getSimCards, getGetSimCardsQueryKey, getGetSimCardsQueryOptions, useGetSimCards } =
  read()('getSimCards', '/mobile-subscription/v1/{endUserId}/simcards');
export const { activateSimCard, getActivateSimCardMutationOptions, useActivateSimCard } =
  write<unknown, SimCardActivation>()('PUT', 'activateSimCard', '/mobile-subscription/v1/{endUserId}/simcards', 'form');
export const { orderReplacementSimCard, getOrderReplacementSimCardMutationOptions, useOrderReplacementSimCard } =
  write<Receipt, SimCardReplacement>()('POST', 'orderReplacementSimCard', '/mobile-subscription/v1/{endUserId}/simcards', 'form');
export const { mobilesubscriptionv1getQRCodeForActivation, getMobilesubscriptionv1getQRCodeForActivationQueryKey, getMobilesubscriptionv1getQRCodeForActivationQueryOptions, useMobilesubscriptionv1getQRCodeForActivation } =
  read()('mobilesubscriptionv1getQRCodeForActivation', '/mobile-subscription/v1/{endUserId}/simcards/esim/qrcodes', 'private');
export const { getQRCodeForActivationByIccId, getGetQRCodeForActivationByIccIdQueryKey, getGetQRCodeForActivationByIccIdQueryOptions, useGetQRCodeForActivationByIccId } =
  read<Blob>()('getQRCodeForActivationByIccId', '/mobile-subscription/v1/{endUserId}/simcards/iccids/{iccId}/esim/qrcodes', 'private');
export const { getPossibleSubscriptionProductsForNewSubscriptoin, getGetPossibleSubscriptionProductsForNewSubscriptoinQueryKey, getGetPossibleSubscriptionProductsForNewSubscriptoinQueryOptions, useGetPossibleSubscriptionProductsForNewSubscriptoin } =
  read<SubscriptionProductFamily[], NewSubscriptionFilter>()('getPossibleSubscriptionProductsForNewSubscriptoin', '/mobile-subscription/v1/new/alternatives?portfolio&userId&textLanguage&salesActions', 'list');
export const { changeSubscriptionType, getChangeSubscriptionTypeMutationOptions, useChangeSubscriptionType } =
  write()('PUT', 'changeSubscriptionType', '/mobile-subscription/v1/{endUserId}?salesActions', 'form');
export const { mobilesubscriptionv1terminateSubscription, getMobilesubscriptionv1terminateSubscriptionMutationOptions, useMobilesubscriptionv1terminateSubscription } =
  write()('DELETE', 'mobilesubscriptionv1terminateSubscription', '/mobile-subscription/v1/{endUserId}');
export const { getSubscriptionProductsTheUserCanChangeTo, getGetSubscriptionProductsTheUserCanChangeToQueryKey, getGetSubscriptionProductsTheUserCanChangeToQueryOptions, useGetSubscriptionProductsTheUserCanChangeTo } =
  read<SubscriptionProductFamily[]>()('getSubscriptionProductsTheUserCanChangeTo', '/mobile-subscription/v1/{endUserId}/alternatives?textLanguage&salesActions', 'list');
export const { validateChangeOfSubscriptionType, getValidateChangeOfSubscriptionTypeQueryKey, getValidateChangeOfSubscriptionTypeQueryOptions, useValidateChangeOfSubscriptionType } =
  read()('validateChangeOfSubscriptionType', '/mobile-subscription/v1/{endUserId}/alternatives/validator?salesActions');
export const { changeFlexLimit, getChangeFlexLimitMutationOptions, useChangeFlexLimit } =
  write()('PUT', 'changeFlexLimit', '/mobile-subscription/v1/{endUserId}/flexlimit', 'raw');
export const { removeFlexLimit, getRemoveFlexLimitMutationOptions, useRemoveFlexLimit } =
  write()('DELETE', 'removeFlexLimit', '/mobile-subscription/v1/{endUserId}/flexlimit');
export const { getFlexLimitAlternatives, getGetFlexLimitAlternativesQueryKey, getGetFlexLimitAlternativesQueryOptions, useGetFlexLimitAlternatives } =
  read()('getFlexLimitAlternatives', '/mobile-subscription/v1/{endUserId}/flexlimit/alternatives');
export const { postChangeToCallCircle, getPostChangeToCallCircleMutationOptions, usePostChangeToCallCircle } =
  write<unknown, CallCircleChange>()('POST', 'postChangeToCallCircle', '/mobile-subscription/v1/{endUserId}/prepaid/callcircle/orders?textLanguage', 'json');
export const { createAValidationOfOrder, getCreateAValidationOfOrderMutationOptions, useCreateAValidationOfOrder } =
  write<CallCircleValidation, CallCircleChange>()('POST', 'createAValidationOfOrder', '/mobile-subscription/v1/{endUserId}/prepaid/callcircle/validation', 'json');
export const { getPrices, getGetPricesQueryKey, getGetPricesQueryOptions, useGetPrices } =
  read<SubscriptionPrices>()('getPrices', '/mobile-subscription/v1/{endUserId}/prices?textLanguage', 'record');
export const { getAvailableForPortingStatus, getGetAvailableForPortingStatusQueryKey, getGetAvailableForPortingStatusQueryOptions, useGetAvailableForPortingStatus } =
  read()('getAvailableForPortingStatus', '/mobile-subscription/v1/msisdn/{msisdn}/available-porting');
export const { orderANewSubscription, getOrderANewSubscriptionMutationOptions, useOrderANewSubscription } =
  write()('POST', 'orderANewSubscription', '/mobile-subscription/v1/new', 'form');
export const { validateNumber, getValidateNumberQueryKey, getValidateNumberQueryOptions, useValidateNumber } =
  read<NumberValidation>()('validateNumber', '/mobile-subscription/v1/new/alternatives/{msisdn}/numbervalidator', 'record');
export const { getStockStatus, getGetStockStatusQueryKey, getGetStockStatusQueryOptions, useGetStockStatus } =
  read()('getStockStatus', '/mobile-subscription/v1/new/msisdn/{msisdn}/stock-status');
export const { getPossibleNewNumbersForUse, getGetPossibleNewNumbersForUseQueryKey, getGetPossibleNewNumbersForUseQueryOptions, useGetPossibleNewNumbersForUse } =
  read()('getPossibleNewNumbersForUse', '/mobile-subscription/v1/new/msisdns?');
export const { order, getOrderMutationOptions, useOrder } =
  write<unknown, MobileSubscriptionOrder>()('POST', 'order', '/mobile-subscription/v1/orders', 'json');
