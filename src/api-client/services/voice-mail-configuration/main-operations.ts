import { write } from '../../scheme/write';
import type {
  MenuLanguage,
  NewForwarding,
  NewForwardingAddress,
  NewPinCode,
  NewPinRequirement,
  NewSmsNotification,
  NewSupportMenu,
} from './types';

export const { setVoiceMailForwardingEmailAddress, getSetVoiceMailForwardingEmailAddressMutationOptions, useSetVoiceMailForwardingEmailAddress } =
  write<unknown, NewForwardingAddress>()('PUT', 'setVoiceMailForwardingEmailAddress', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/address', 'form');
export const { setVoiceMailForwardingEmail, getSetVoiceMailForwardingEmailMutationOptions, useSetVoiceMailForwardingEmail } =
  write<unknown, NewForwarding>()('PUT', 'setVoiceMailForwardingEmail', '/voice-mail-configuration/v1/{endUserId}/forwarding/email/enabled', 'form');
export const { setVoiceMailMessageNotificationInDisplayEnabled, getSetVoiceMailMessageNotificationInDisplayEnabledMutationOptions, useSetVoiceMailMessageNotificationInDisplayEnabled } =
  write()('PUT', 'setVoiceMailMessageNotificationInDisplayEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/display/enabled', 'form');
export const { setMissedCallNotification, getSetMissedCallNotificationMutationOptions, useSetMissedCallNotification } =
  write()('PUT', 'setMissedCallNotification', '/voice-mail-configuration/v1/{endUserId}/notification/missedcall', 'form');
export const { setVoiceMailMessageNotificationBySmsEnabled, getSetVoiceMailMessageNotificationBySmsEnabledMutationOptions, useSetVoiceMailMessageNotificationBySmsEnabled } =
  write<unknown, NewSmsNotification>()('PUT', 'setVoiceMailMessageNotificationBySmsEnabled', '/voice-mail-configuration/v1/{endUserId}/notification/sms/enabled', 'form');
export const { setVoiceMailMessageNotificationBySmsNumber, getSetVoiceMailMessageNotificationBySmsNumberMutationOptions, useSetVoiceMailMessageNotificationBySmsNumber } =
  write()('PUT', 'setVoiceMailMessageNotificationBySmsNumber', '/voice-mail-configuration/v1/{endUserId}/notification/sms/number', 'form');
export const { setVoiceMailPinCode, getSetVoiceMailPinCodeMutationOptions, useSetVoiceMailPinCode } =
  write<unknown, NewPinCode>()('PUT', 'setVoiceMailPinCode', '/voice-mail-configuration/v1/{endUserId}/pin', 'form');
export const { setVoiceDirectAccessNumber, getSetVoiceDirectAccessNumberMutationOptions, useSetVoiceDirectAccessNumber } =
  write()('PUT', 'setVoiceDirectAccessNumber', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/numbers/{directAccessNumber}', 'form');
export const { setVoiceMailDirectAccess, getSetVoiceMailDirectAccessMutationOptions, useSetVoiceMailDirectAccess } =
  write<unknown, NewPinRequirement>()('PUT', 'setVoiceMailDirectAccess', '/voice-mail-configuration/v1/{endUserId}/voice/directaccess/pin', 'form');
export const { setVoiceMenuLanguage, getSetVoiceMenuLanguageMutationOptions, useSetVoiceMenuLanguage } =
  write<unknown, MenuLanguage>()('PUT', 'setVoiceMenuLanguage', '/voice-mail-configuration/v1/{endUserId}/voice/menu/language', 'form');
export const { setVoiceMenuSupport, getSetVoiceMenuSupportMutationOptions, useSetVoiceMenuSupport } =
  write<unknown, NewSupportMenu>()('PUT', 'setVoiceMenuSupport', '/voice-mail-configuration/v1/{endUserId}/voice/menu/support', 'form');
export const { changeVisualVoiceMailStatus, getChangeVisualVoiceMailStatusMutationOptions, useChangeVisualVoiceMailStatus } =
  write()('PUT', 'changeVisualVoiceMailStatus', '/voice-mail-configuration/v1/{endUserId}/vvm', 'form');
