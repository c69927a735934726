import type {
  DirectaccessPinBodyDirectAccessPinEnabled,
  EmailEnabledBodyForwardingEmailEnabled,
  MenuLanguageBodyLanguage,
  MenuSupportBodyVoiceMenuSupportEnabled,
} from '../../value-sets';

// Switches are read as booleans, but written as the texts "true" and "false".

/** Callers into the voicemail must give the PIN. */
export type PinRequirement = { directAccessPinEnabled?: boolean };
export type NewPinRequirement = { directAccessPinEnabled: DirectaccessPinBodyDirectAccessPinEnabled };

export type PinCode = { pinCode?: string };
/** Four digits. */
export type NewPinCode = { pinCode: string };

export type Forwarding = { forwardingEmailEnabled?: boolean };
export type NewForwarding = { forwardingEmailEnabled: EmailEnabledBodyForwardingEmailEnabled };

export type ForwardingAddress = { forwardingEmailAddress?: string };
export type NewForwardingAddress = { forwardingEmailAddress: string };

export type MenuLanguage = { language: MenuLanguageBodyLanguage };

/** The choices are read out after each new message. */
export type SupportMenu = { voiceMenuSupportEnabled?: boolean };
export type NewSupportMenu = { voiceMenuSupportEnabled: MenuSupportBodyVoiceMenuSupportEnabled };

/** An SMS tells of each new message. */
export type SmsNotification = { notificationSmsEnabled?: boolean };
export type NewSmsNotification = { notificationSmsEnabled: 'true' | 'false' };
