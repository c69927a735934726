import { write } from '../../scheme/write';

export const { setVoiceMailForwardingEmailAddress, getSetVoiceMailForwardingEmailAddressMutationOptions, useSetVoiceMailForwardingEmailAddress } =
  write()('PUT', 'setVoiceMailForwardingEmailAddress', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/address', ['forwardingEmailAddress']);
export const { setVoiceMailForwardingEmail, getSetVoiceMailForwardingEmailMutationOptions, useSetVoiceMailForwardingEmail } =
  write()('PUT', 'setVoiceMailForwardingEmail', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/enabled', ['forwardingEmailEnabled']);
export const { setVoiceMailMessageNotificationInDisplayEnabled, getSetVoiceMailMessageNotificationInDisplayEnabledMutationOptions, useSetVoiceMailMessageNotificationInDisplayEnabled } =
  write()('PUT', 'setVoiceMailMessageNotificationInDisplayEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/display/enabled', ['notificationInDisplayEnabled']);
export const { setMissedCallNotification, getSetMissedCallNotificationMutationOptions, useSetMissedCallNotification } =
  write()('PUT', 'setMissedCallNotification', '/voice-mail-configuration/v1/{endUserId}/notification/missedcall', ['missedCallNotificationEnabled']);
export const { setVoiceMailMessageNotificationBySmsEnabled, getSetVoiceMailMessageNotificationBySmsEnabledMutationOptions, useSetVoiceMailMessageNotificationBySmsEnabled } =
  write()('PUT', 'setVoiceMailMessageNotificationBySmsEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/sms/enabled', ['notificationSmsEnabled']);
export const { setVoiceMailMessageNotificationBySmsNumber, getSetVoiceMailMessageNotificationBySmsNumberMutationOptions, useSetVoiceMailMessageNotificationBySmsNumber } =
  write()('PUT', 'setVoiceMailMessageNotificationBySmsNumber', '/voice-mail-configuration/v1/{endUserId}/notification/sms/number', ['notificationMsisdn']);
export const { setVoiceMailPinCode, getSetVoiceMailPinCodeMutationOptions, useSetVoiceMailPinCode } =
  write()('PUT', 'setVoiceMailPinCode', '/voice-mail-configuration/v1/{endUserId}/pin', ['pinCode']);
export const { setVoiceDirectAccessNumber, getSetVoiceDirectAccessNumberMutationOptions, useSetVoiceDirectAccessNumber } =
  write()('PUT', 'setVoiceDirectAccessNumber', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/numbers/{directAccessNumber}', ['enabled']);
export const { setVoiceMailDirectAccess, getSetVoiceMailDirectAccessMutationOptions, useSetVoiceMailDirectAccess } =
  write()('PUT', 'setVoiceMailDirectAccess', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/pin', ['directAccessPinEnabled']);
export const { setVoiceMenuLanguage, getSetVoiceMenuLanguageMutationOptions, useSetVoiceMenuLanguage } =
  write()('PUT', 'setVoiceMenuLanguage', '/voice-mail-configuration/v1/{endUserId}/voice/menu/language', ['language']);
export const { setVoiceMenuSupport, getSetVoiceMenuSupportMutationOptions, useSetVoiceMenuSupport } =
  write()('PUT', 'setVoiceMenuSupport', '/voice-mail-configuration/v1/{endUserId}/voice/menu/support', ['voiceMenuSupportEnabled']);
export const { changeVisualVoiceMailStatus, getChangeVisualVoiceMailStatusMutationOptions, useChangeVisualVoiceMailStatus } =
  write()('PUT', 'changeVisualVoiceMailStatus', '/voice-mail-configuration/v1/{endUserId}/vvm', ['status', 'clientType?']);
