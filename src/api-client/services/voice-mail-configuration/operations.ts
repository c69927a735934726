import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type {
  Forwarding,
  ForwardingAddress,
  MenuLanguage,
  PinCode,
  PinRequirement,
  SmsNotification,
  SupportMenu,
} from './types';

export const { getVoiceMailForwardingEmailAddress, getGetVoiceMailForwardingEmailAddressQueryKey, getGetVoiceMailForwardingEmailAddressQueryOptions, useGetVoiceMailForwardingEmailAddress } =
  read<ForwardingAddress>()('getVoiceMailForwardingEmailAddress', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/address', 'record');
export const { deleteVoiceMailForwardingEmailAddress, getDeleteVoiceMailForwardingEmailAddressMutationOptions, useDeleteVoiceMailForwardingEmailAddress } =
  write()('DELETE', 'deleteVoiceMailForwardingEmailAddress', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/address');
export const { getVoiceMailForwardingEmailEnabled, getGetVoiceMailForwardingEmailEnabledQueryKey, getGetVoiceMailForwardingEmailEnabledQueryOptions, useGetVoiceMailForwardingEmailEnabled } =
  read<Forwarding>()('getVoiceMailForwardingEmailEnabled', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/enabled', 'record');
export const { getVoiceMailMessageNotificationInDisplayEnabled, getGetVoiceMailMessageNotificationInDisplayEnabledQueryKey, getGetVoiceMailMessageNotificationInDisplayEnabledQueryOptions, useGetVoiceMailMessageNotificationInDisplayEnabled } =
  read()('getVoiceMailMessageNotificationInDisplayEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/display/enabled');
export const { getMissedCallNotification, getGetMissedCallNotificationQueryKey, getGetMissedCallNotificationQueryOptions, useGetMissedCallNotification } =
  read()('getMissedCallNotification', '/voice-mail-configuration/v1/{endUserId}/notification/missedcall');
export const { getVoiceMailMessageNotificationBySmsEnabled, getGetVoiceMailMessageNotificationBySmsEnabledQueryKey, getGetVoiceMailMessageNotificationBySmsEnabledQueryOptions, useGetVoiceMailMessageNotificationBySmsEnabled } =
  read<SmsNotification>()('getVoiceMailMessageNotificationBySmsEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/sms/enabled', 'record');
export const { getVoiceMailMessageNotificationBySmsNumber, getGetVoiceMailMessageNotificationBySmsNumberQueryKey, getGetVoiceMailMessageNotificationBySmsNumberQueryOptions, useGetVoiceMailMessageNotificationBySmsNumber } =
  read()('getVoiceMailMessageNotificationBySmsNumber', '/voice-mail-configuration/v1/{endUserId}/notification/sms/number');
export const { deleteVoiceMailMessageNotificationBySmsNumber, getDeleteVoiceMailMessageNotificationBySmsNumberMutationOptions, useDeleteVoiceMailMessageNotificationBySmsNumber } =
  write()('DELETE', 'deleteVoiceMailMessageNotificationBySmsNumber', '/voice-mail-configuration/v1/{endUserId}/notification/sms/number');
export const { getVoiceMailPinCode, getGetVoiceMailPinCodeQueryKey, getGetVoiceMailPinCodeQueryOptions, useGetVoiceMailPinCode } =
  read<PinCode>()('getVoiceMailPinCode', '/voice-mail-configuration/v1/{endUserId}/pin', 'record', 'private');
export const { sendVoiceMailPinCodeByMsisdnBySms, getSendVoiceMailPinCodeByMsisdnBySmsMutationOptions, useSendVoiceMailPinCodeByMsisdnBySms } =
  write<unknown>()('POST', 'sendVoiceMailPinCodeByMsisdnBySms', '/voice-mail-configuration/v1/{endUserId}/pin/sms');
export const { getNumberOfDaysToRetainAMessageInInboxAfterItHasBeenPlayedByUser, getGetNumberOfDaysToRetainAMessageInInboxAfterItHasBeenPlayedByUserQueryKey, getGetNumberOfDaysToRetainAMessageInInboxAfterItHasBeenPlayedByUserQueryOptions, useGetNumberOfDaysToRetainAMessageInInboxAfterItHasBeenPlayedByUser } =
  read()('getNumberOfDaysToRetainAMessageInInboxAfterItHasBeenPlayedByUser', '/voice-mail-configuration/v1/{endUserId}/retention/time/played');
export const { getNumberOfDaysToRetainAnUnplayedMessageInInbox, getGetNumberOfDaysToRetainAnUnplayedMessageInInboxQueryKey, getGetNumberOfDaysToRetainAnUnplayedMessageInInboxQueryOptions, useGetNumberOfDaysToRetainAnUnplayedMessageInInbox } =
  read()('getNumberOfDaysToRetainAnUnplayedMessageInInbox', '/voice-mail-configuration/v1/{endUserId}/retention/time/unplayed');
export const { getVoiceDirectAccessNumbers, getGetVoiceDirectAccessNumbersQueryKey, getGetVoiceDirectAccessNumbersQueryOptions, useGetVoiceDirectAccessNumbers } =
  read()('getVoiceDirectAccessNumbers', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/numbers');
export const { getVoiceMailDirectAccess, getGetVoiceMailDirectAccessQueryKey, getGetVoiceMailDirectAccessQueryOptions, useGetVoiceMailDirectAccess } =
  read<PinRequirement>()('getVoiceMailDirectAccess', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/pin', 'record', 'private');
export const { getVoiceMenuLanguage, getGetVoiceMenuLanguageQueryKey, getGetVoiceMenuLanguageQueryOptions, useGetVoiceMenuLanguage } =
  read<MenuLanguage>()('getVoiceMenuLanguage', '/voice-mail-configuration/v1/{endUserId}/voice/menu/language', 'record');
export const { getVoiceMailvoiceMenuSupport, getGetVoiceMailvoiceMenuSupportQueryKey, getGetVoiceMailvoiceMenuSupportQueryOptions, useGetVoiceMailvoiceMenuSupport } =
  read<SupportMenu>()('getVoiceMailvoiceMenuSupport', '/voice-mail-configuration/v1/{endUserId}/voice/menu/support', 'record');
export const { getVisualVoiceMail, getGetVisualVoiceMailQueryKey, getGetVisualVoiceMailQueryOptions, useGetVisualVoiceMail } =
  read()('getVisualVoiceMail', '/voice-mail-configuration/v1/{endUserId}/vvm');
export const { initiateVisualVoiceMail, getInitiateVisualVoiceMailMutationOptions, useInitiateVisualVoiceMail } =
  write()('POST', 'initiateVisualVoiceMail', '/voice-mail-configuration/v1/{endUserId}/vvm');
