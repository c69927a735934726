import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { SimCardProducts } from './types';

export const { getSubscriptionEligibility, getGetSubscriptionEligibilityQueryKey, getGetSubscriptionEligibilityQueryOptions, useGetSubscriptionEligibility } =
  read()('getSubscriptionEligibility', '/esim/v1/{endUserId}/eligibility', 'private');
export const { orderEsimForNewDevice, getOrderEsimForNewDeviceMutationOptions, useOrderEsimForNewDevice } =
  write()('POST', 'orderEsimForNewDevice', '/esim/v1/{endUserId}/newdevice', 'json');
export const { getQRCodeForActivation, getGetQRCodeForActivationQueryKey, getGetQRCodeForActivationQueryOptions, useGetQRCodeForActivation } =
  read<Blob>()('getQRCodeForActivation', '/esim/v1/{endUserId}/qrcodes', 'private');
export const { getActiveAndAvailableSimcardProducts, getGetActiveAndAvailableSimcardProductsQueryKey, getGetActiveAndAvailableSimcardProductsQueryOptions, useGetActiveAndAvailableSimcardProducts } =
  read<SimCardProducts>()('getActiveAndAvailableSimcardProducts', '/esim/v1/{endUserId}/simcards', 'record', 'private');
export const { activateEsimOnExistingSimCard, getActivateEsimOnExistingSimCardMutationOptions, useActivateEsimOnExistingSimCard } =
  write()('PUT', 'activateEsimOnExistingSimCard', '/esim/v1/{endUserId}/simcards', 'raw');
export const { addSimCard, getAddSimCardMutationOptions, useAddSimCard } =
  write()('POST', 'addSimCard', '/esim/v1/{endUserId}/simcards', 'raw');
export const { getEsimStatus, getGetEsimStatusQueryKey, getGetEsimStatusQueryOptions, useGetEsimStatus } =
  read()('getEsimStatus', '/esim/v1/{endUserId}/twin', 'private');
export const { orderEsim, getOrderEsimMutationOptions, useOrderEsim } =
  write()('POST', 'orderEsim', '/esim/v1/{endUserId}/twin', 'json');
export const { validateSsn, getValidateSsnQueryKey, getValidateSsnQueryOptions, useValidateSsn } =
  read()('validateSsn', '/esim/v1/{endUserId}/user/personalnumber/validator', 'private');
