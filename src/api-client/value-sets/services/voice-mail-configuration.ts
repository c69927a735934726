import { type ValueOf, valueSet } from '../valueSet';

export const MenuLanguageBodyLanguage = valueSet('NO', 'EN');
export type MenuLanguageBodyLanguage = ValueOf<typeof MenuLanguageBodyLanguage>;
export const MsisdnVvmBodyStatus = valueSet('ACTIVE', 'INACTIVE');
export type MsisdnVvmBodyStatus = ValueOf<typeof MsisdnVvmBodyStatus>;
export const MsisdnVvmBodyClientType = valueSet('IOS', 'OMTP');
export type MsisdnVvmBodyClientType = ValueOf<typeof MsisdnVvmBodyClientType>;
export const EmailEnabledBodyForwardingEmailEnabled = valueSet('true', 'false');
export type EmailEnabledBodyForwardingEmailEnabled = ValueOf<typeof EmailEnabledBodyForwardingEmailEnabled>;
export const MenuSupportBodyVoiceMenuSupportEnabled = valueSet('true', 'false');
export type MenuSupportBodyVoiceMenuSupportEnabled = ValueOf<typeof MenuSupportBodyVoiceMenuSupportEnabled>;
export const NumbersDirectAccessNumberBodyEnabled = valueSet('true', 'false');
export type NumbersDirectAccessNumberBodyEnabled = ValueOf<typeof NumbersDirectAccessNumberBodyEnabled>;
export const DirectaccessPinBodyDirectAccessPinEnabled = valueSet('true', 'false');
export type DirectaccessPinBodyDirectAccessPinEnabled = ValueOf<typeof DirectaccessPinBodyDirectAccessPinEnabled>;
export const NotificationMissedcallBodyMissedCallNotificationEnabled = valueSet('true', 'false');
export type NotificationMissedcallBodyMissedCallNotificationEnabled = ValueOf<typeof NotificationMissedcallBodyMissedCallNotificationEnabled>;
