import { write } from '../../scheme/write';

export const { setVoiceMailForwardingEmailAddress, getSetVoiceMailForwardingEmailAddressMutationOptions, useSetVoiceMailForwardingEmailAddress } =
  write<unknown, unknown>()('PUT', 'setVoiceMailForwardingEmailAddress', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/address', 'form');
export const { setVoiceMailForwardingEmail, getSetVoiceMailForwardingEmailMutationOptions, useSetVoiceMailForwardingEmail } =
  write<unknown, unknown>()('PUT', 'setVoiceMailForwardingEmail', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/enabled', 'form');
export const { setVoiceMailMessageNotificationInDisplayEnabled, getSetVoiceMailMessageNotificationInDisplayEnabledMutationOptions, useSetVoiceMailMessageNotificationInDisplayEnabled } =
  write()('PUT', 'setVoiceMailMessageNotificationInDisplayEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/display/enabled', 'form');
export const { setMissedCallNotification, getSetMissedCallNotificationMutationOptions, useSetMissedCallNotification } =
  write()('PUT', 'setMissedCallNotification', '/voice-mail-configuration/v1/{endUserId}/notification/missedcall', 'form');
export const { setVoiceMailMessageNotificationBySmsEnabled, getSetVoiceMailMessageNotificationBySmsEnabledMutationOptions, useSetVoiceMailMessageNotificationBySmsEnabled } =
  write<unknown, unknown>()('PUT', 'setVoiceMailMessageNotificationBySmsEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/sms/enabled', 'form');
export const { setVoiceMailMessageNotificationBySmsNumber, getSetVoiceMailMessageNotificationBySmsNumberMutationOptions, useSetVoiceMailMessageNotificationBySmsNumber } =
  write()('PUT', 'setVoiceMailMessageNotificationBySmsNumber', '/voice-mail-configuration/v1/{endUserId}/notification/sms/number', 'form');
export const { setVoiceMailPinCode, getSetVoiceMailPinCodeMutationOptions, useSetVoiceMailPinCode } =
  write<unknown, unknown>()('PUT', 'setVoiceMailPinCode', '/voice-mail-configuration/v1/{endUserId}/pin', 'form');
export const { setVoiceDirectAccessNumber, getSetVoiceDirectAccessNumberMutationOptions, useSetVoiceDirectAccessNumber } =
  write()('PUT', 'setVoiceDirectAccessNumber', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/numbers/{directAccessNumber}', 'form');
export const { setVoiceMailDirectAccess, getSetVoiceMailDirectAccessMutationOptions, useSetVoiceMailDirectAccess } =
  write<unknown, unknown>()('PUT', 'setVoiceMailDirectAccess', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/pin', 'form');
export const { setVoiceMenuLanguage, getSetVoiceMenuLanguageMutationOptions, useSetVoiceMenuLanguage } =
  write<unknown, unknown>()('PUT', 'setVoiceMenuLanguage', '/voice-mail-configuration/v1/{endUserId}/voice/menu/language', 'form');
export const { setVoiceMenuSupport, getSetVoiceMenuSupportMutationOptions, useSetVoiceMenuSupport } =
  write<unknown, unknown>()('PUT', 'setVoiceMenuSupport', '/voice-mail-configuration/v1/{endUserId}/voice/menu/support', 'form');
export const { changeVisualVoiceMailStatus, getChangeVisualVoiceMailStatusMutationOptions, useChangeVisualVoiceMailStatus } =
  write()('PUT', 'changeVisualVoiceMailStatus', '/voice-mail-configuration/v1/{endUserId}/vvm', 'form');
