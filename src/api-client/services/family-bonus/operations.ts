import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getFamilyBonusAgreements, getGetFamilyBonusAgreementsQueryKey, getGetFamilyBonusAgreementsQueryOptions, useGetFamilyBonusAgreements } =
  read()('getFamilyBonusAgreements', '/family-bonus/v1/?textLanguage');
export const { createFamilyBonusAgreement, getCreateFamilyBonusAgreementMutationOptions, useCreateFamilyBonusAgreement } =
  write()('POST', 'createFamilyBonusAgreement', '/family-bonus/v1/?textLanguage', 'json');
export const { deleteFamilyBonusAgreement, getDeleteFamilyBonusAgreementMutationOptions, useDeleteFamilyBonusAgreement } =
  write()('DELETE', 'deleteFamilyBonusAgreement', '/family-bonus/v1/?textLanguage');
export const { getSubscriptions, getGetSubscriptionsQueryKey, getGetSubscriptionsQueryOptions, useGetSubscriptions } =
  read()('getSubscriptions', '/family-bonus/v1/members?textLanguage');
export const { updateLimits, getUpdateLimitsMutationOptions, useUpdateLimits } =
  write()('PUT', 'updateLimits', '/family-bonus/v1/members/limits?textLanguage', 'json');
export const { deleteMemberFromAgreement, getDeleteMemberFromAgreementMutationOptions, useDeleteMemberFromAgreement } =
  write()('DELETE', 'deleteMemberFromAgreement', '/family-bonus/v1/members/userIds/{userId}');
export const { getSubscriptionInformation, getGetSubscriptionInformationQueryKey, getGetSubscriptionInformationQueryOptions, useGetSubscriptionInformation } =
  read()('getSubscriptionInformation', '/family-bonus/v1/members/{p1}');
export const { getOffers, getGetOffersQueryKey, getGetOffersQueryOptions, useGetOffers } =
  read()('getOffers', '/family-bonus/v1/offers?textLanguage');
export const { addProducts, getAddProductsMutationOptions, useAddProducts } =
  write()('PUT', 'addProducts', '/family-bonus/v1/products?textLanguage', 'json');
export const { getFamilyBonusTexts, getGetFamilyBonusTextsQueryKey, getGetFamilyBonusTextsQueryOptions, useGetFamilyBonusTexts } =
  read()('getFamilyBonusTexts', '/family-bonus/v1/texts?textLanguage');
