import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { TuvraDefaultSetup, TuvraMetadata, TuvraSubscription, TvSubscriptions } from './types';

export const { getTuvraPricePlans, getGetTuvraPricePlansQueryKey, getGetTuvraPricePlansQueryOptions, useGetTuvraPricePlans } =
  read()('getTuvraPricePlans', '/tv-content/v1/tuvra/products/pricePlans');
export const { getTuvraDefaultSetup, getGetTuvraDefaultSetupQueryKey, getGetTuvraDefaultSetupQueryOptions, useGetTuvraDefaultSetup } =
  read<TuvraDefaultSetup>()('getTuvraDefaultSetup', '/tv-content/v1/tuvra/products/pricePlans/{pricePlanId}/defaultSetup', 'record');
export const { getTuvraMetadata, getGetTuvraMetadataQueryKey, getGetTuvraMetadataQueryOptions, useGetTuvraMetadata } =
  read<TuvraMetadata>()('getTuvraMetadata', '/tv-content/v1/tuvra/products/pricePlans/{pricePlanId}/metadata', 'record');
export const { getTuvraPrices, getGetTuvraPricesQueryKey, getGetTuvraPricesQueryOptions, useGetTuvraPrices } =
  read()('getTuvraPrices', '/tv-content/v1/tuvra/products/pricePlans/{pricePlanId}/prices');
export const { changeSubscriptionTypeBatch, getChangeSubscriptionTypeBatchMutationOptions, useChangeSubscriptionTypeBatch } =
  write()('PATCH', 'changeSubscriptionTypeBatch', '/tv-content/v1/tuvra/subscriptions/batch', 'json');
export const { getTuvraSubscription, getGetTuvraSubscriptionQueryKey, getGetTuvraSubscriptionQueryOptions, useGetTuvraSubscription } =
  read<TuvraSubscription>()('getTuvraSubscription', '/tv-content/v1/tuvra/subscriptions/{subscriptionId}', 'record');
export const { updateTuvraSubscription, getUpdateTuvraSubscriptionMutationOptions, useUpdateTuvraSubscription } =
  write()('PUT', 'updateTuvraSubscription', '/tv-content/v1/tuvra/subscriptions/{subscriptionId}', 'json');
export const { tvcontentv1changeSubscriptionType, getTvcontentv1changeSubscriptionTypeMutationOptions, useTvcontentv1changeSubscriptionType } =
  write()('PATCH', 'tvcontentv1changeSubscriptionType', '/tv-content/v1/tuvra/subscriptions/{subscriptionId}', 'json');
export const { getTuvraThirdPartyStatus, getGetTuvraThirdPartyStatusQueryKey, getGetTuvraThirdPartyStatusQueryOptions, useGetTuvraThirdPartyStatus } =
  read()('getTuvraThirdPartyStatus', '/tv-content/v1/tuvra/subscriptions/{subscriptionId}/status/providers/{p2}');
export const { validateTuvraSubscription, getValidateTuvraSubscriptionMutationOptions, useValidateTuvraSubscription } =
  write()('PUT', 'validateTuvraSubscription', '/tv-content/v1/tuvra/subscriptions/{subscriptionId}/validate', 'json');
export const { getTuvraSubscriptions, getGetTuvraSubscriptionsQueryKey, getGetTuvraSubscriptionsQueryOptions, useGetTuvraSubscriptions } =
  read<TvSubscriptions>()('getTuvraSubscriptions', '/tv-content/v1/tv-subscriptions', 'record');
export const { getAvailableContent, getGetAvailableContentQueryKey, getGetAvailableContentQueryOptions, useGetAvailableContent } =
  read()('getAvailableContent', '/tv-content/v1/{subscriptionId}');
export const { update, getUpdateMutationOptions, useUpdate } =
  write()('PUT', 'update', '/tv-content/v1/{subscriptionId}', 'json');
export const { validateUpdate, getValidateUpdateMutationOptions, useValidateUpdate } =
  write()('PUT', 'validateUpdate', '/tv-content/v1/{subscriptionId}/validator', 'json');
export const { getContentByCategories, getGetContentByCategoriesQueryKey, getGetContentByCategoriesQueryOptions, useGetContentByCategories } =
  read()('getContentByCategories', '/tv-content/v1/{subscriptionId}/categories');
export const { getCompensationOffer, getGetCompensationOfferQueryKey, getGetCompensationOfferQueryOptions, useGetCompensationOffer } =
  read()('getCompensationOffer', '/tv-content/v1/{subscriptionId}/compensation/offer');
export const { getRentedMovies, getGetRentedMoviesQueryKey, getGetRentedMoviesQueryOptions, useGetRentedMovies } =
  read()('getRentedMovies', '/tv-content/v1/{subscriptionId}/movies');
export const { findJorvoNotification, getFindJorvoNotificationQueryKey, getFindJorvoNotificationQueryOptions, useFindJorvoNotification } =
  read()('findJorvoNotification', '/tv-content/v1/{subscriptionId}/notifications');
export const { reset, getResetMutationOptions, useReset } =
  write()('PUT', 'reset', '/tv-content/v1/{subscriptionId}/reset');
export const { validateReset, getValidateResetMutationOptions, useValidateReset } =
  write()('PUT', 'validateReset', '/tv-content/v1/{subscriptionId}/reset/validator');
export const { getAllContent, getGetAllContentQueryKey, getGetAllContentQueryOptions, useGetAllContent } =
  read()('getAllContent', '/tv-content/v1/');
export const { getDefaultContent, getGetDefaultContentQueryKey, getGetDefaultContentQueryOptions, useGetDefaultContent } =
  read()('getDefaultContent', '/tv-content/v1/defaultsetup');
export const { getDetailedDefaultContent, getGetDetailedDefaultContentQueryKey, getGetDetailedDefaultContentQueryOptions, useGetDetailedDefaultContent } =
  read()('getDetailedDefaultContent', '/tv-content/v1/defaultsetup/detailed');
export const { getChannelsInChannelPackage, getGetChannelsInChannelPackageQueryKey, getGetChannelsInChannelPackageQueryOptions, useGetChannelsInChannelPackage } =
  read()('getChannelsInChannelPackage', '/tv-content/v1/packages/{p1}');
export const { tvcontentv1order, getTvcontentv1orderMutationOptions, useTvcontentv1order } =
  write()('PUT', 'tvcontentv1order', '/tv-content/v1/gavlin/{subscriptionId}', 'json');
export const { shippingCost, getShippingCostMutationOptions, useShippingCost } =
  write()('PUT', 'shippingCost', '/tv-content/v1/gavlin/{subscriptionId}/freightcost', 'json');
export const { tvcontentv1validateOrder, getTvcontentv1validateOrderMutationOptions, useTvcontentv1validateOrder } =
  write()('PUT', 'tvcontentv1validateOrder', '/tv-content/v1/gavlin/{subscriptionId}/validator', 'json');
export const { stbgetAvailableContent, getStbgetAvailableContentQueryKey, getStbgetAvailableContentQueryOptions, useStbgetAvailableContent } =
  read()('stbgetAvailableContent', '/tv-content/v1/stb');
export const { stbupdate, getStbupdateMutationOptions, useStbupdate } =
  write()('PUT', 'stbupdate', '/tv-content/v1/stb', 'json');
export const { stbgetTuvraSubscription, getStbgetTuvraSubscriptionQueryKey, getStbgetTuvraSubscriptionQueryOptions, useStbgetTuvraSubscription } =
  read()('stbgetTuvraSubscription', '/tv-content/v1/stb/tuvra');
export const { stbupdateTuvraSubscription, getStbupdateTuvraSubscriptionMutationOptions, useStbupdateTuvraSubscription } =
  write()('PUT', 'stbupdateTuvraSubscription', '/tv-content/v1/stb/tuvra', 'json');
export const { stbgetTuvraThirdPartyStatus, getStbgetTuvraThirdPartyStatusQueryKey, getStbgetTuvraThirdPartyStatusQueryOptions, useStbgetTuvraThirdPartyStatus } =
  read()('stbgetTuvraThirdPartyStatus', '/tv-content/v1/stb/tuvra/status/providers/{p1}');
export const { stbvalidateTuvraSubscription, getStbvalidateTuvraSubscriptionMutationOptions, useStbvalidateTuvraSubscription } =
  write()('PUT', 'stbvalidateTuvraSubscription', '/tv-content/v1/stb/tuvra/validator', 'json');
export const { stbgetThirdPartyStatus, getStbgetThirdPartyStatusQueryKey, getStbgetThirdPartyStatusQueryOptions, useStbgetThirdPartyStatus } =
  read()('stbgetThirdPartyStatus', '/tv-content/v1/stb/third-party/status?');
export const { stbvalidateUpdate, getStbvalidateUpdateMutationOptions, useStbvalidateUpdate } =
  write()('PUT', 'stbvalidateUpdate', '/tv-content/v1/stb/validator', 'json');
export const { getAllThirdPartyContent, getGetAllThirdPartyContentQueryKey, getGetAllThirdPartyContentQueryOptions, useGetAllThirdPartyContent } =
  read()('getAllThirdPartyContent', '/tv-content/v1/third-party');
export const { getThirdPartyContent, getGetThirdPartyContentQueryKey, getGetThirdPartyContentQueryOptions, useGetThirdPartyContent } =
  read()('getThirdPartyContent', '/tv-content/v1/third-party/{p1}');
export const { getAppleTvPlusSubscriptionStatus, getGetAppleTvPlusSubscriptionStatusQueryKey, getGetAppleTvPlusSubscriptionStatusQueryOptions, useGetAppleTvPlusSubscriptionStatus } =
  read()('getAppleTvPlusSubscriptionStatus', '/tv-content/v1/appletvplus/status/{p1}');
export const { deactivateAppleTvPlusSubscription, getDeactivateAppleTvPlusSubscriptionMutationOptions, useDeactivateAppleTvPlusSubscription } =
  write()('POST', 'deactivateAppleTvPlusSubscription', '/tv-content/v1/apple/{subscriptionId}/deactivate-subscription');
export const { getNetflixSubscriptionStatus, getGetNetflixSubscriptionStatusQueryKey, getGetNetflixSubscriptionStatusQueryOptions, useGetNetflixSubscriptionStatus } =
  read()('getNetflixSubscriptionStatus', '/tv-content/v1/netflix/{subscriptionId}/subscription-status');
export const { getNetflixUrl, getGetNetflixUrlQueryKey, getGetNetflixUrlQueryOptions, useGetNetflixUrl } =
  read()('getNetflixUrl', '/tv-content/v1/netflix/{subscriptionId}/urls');
export const { recoverCustomerAccount, getRecoverCustomerAccountMutationOptions, useRecoverCustomerAccount } =
  write()('POST', 'recoverCustomerAccount', '/tv-content/v1/netflix/{subscriptionId}/recover-customer-account?');
export const { getJorvoNotification, getGetJorvoNotificationQueryKey, getGetJorvoNotificationQueryOptions, useGetJorvoNotification } =
  read()('getJorvoNotification', '/tv-content/v1/notifications/subscriptions/{subscriptionId}');
export const { deleteJorvoNotifications, getDeleteJorvoNotificationsMutationOptions, useDeleteJorvoNotifications } =
  write()('DELETE', 'deleteJorvoNotifications', '/tv-content/v1/notifications/subscriptions/{subscriptionId}/{notificationType}');
export const { updateProgramcard, getUpdateProgramcardMutationOptions, useUpdateProgramcard } =
  write()('POST', 'updateProgramcard', '/tv-content/v1/subscriptions/{subscriptionId}/programcards');
export const { resetPin, getResetPinMutationOptions, useResetPin } =
  write()('PUT', 'resetPin', '/tv-content/v1/subscriptions/{subscriptionId}/resetpin');
export const { getTvEquipment, getGetTvEquipmentQueryKey, getGetTvEquipmentQueryOptions, useGetTvEquipment } =
  read()('getTvEquipment', '/tv-content/v1/subscriptions/{subscriptionId}/tvEquipment');
export const { getTvServices, getGetTvServicesQueryKey, getGetTvServicesQueryOptions, useGetTvServices } =
  read()('getTvServices', '/tv-content/v1/subscriptions/{subscriptionId}/tvServices');
export const { getTvEquipmentAndServicesMetadata, getGetTvEquipmentAndServicesMetadataQueryKey, getGetTvEquipmentAndServicesMetadataQueryOptions, useGetTvEquipmentAndServicesMetadata } =
  read()('getTvEquipmentAndServicesMetadata', '/tv-content/v1/tvEquipmentAndServices/metadata');
export const { getTvEquipmentServicesOffers, getGetTvEquipmentServicesOffersQueryKey, getGetTvEquipmentServicesOffersQueryOptions, useGetTvEquipmentServicesOffers } =
  read()('getTvEquipmentServicesOffers', '/tv-content/v1/tvEquipmentAndServices/offers/{p1}');
export const { createTvEquipmentServicesOrder, getCreateTvEquipmentServicesOrderMutationOptions, useCreateTvEquipmentServicesOrder } =
  write()('POST', 'createTvEquipmentServicesOrder', '/tv-content/v1/tvEquipmentAndServices/order/subscriptions/{subscriptionId}', 'json');
export const { validateTvEquipmentServicesOrder, getValidateTvEquipmentServicesOrderMutationOptions, useValidateTvEquipmentServicesOrder } =
  write()('POST', 'validateTvEquipmentServicesOrder', '/tv-content/v1/tvEquipmentAndServices/order/subscriptions/{subscriptionId}/validate', 'json');
export const { terminateTvProduct, getTerminateTvProductMutationOptions, useTerminateTvProduct } =
  write()('DELETE', 'terminateTvProduct', '/tv-content/v1/tvEquipmentAndServices/terminate/subscriptions/{subscriptionId}/products/{subscribedProductId}');
