/** How a subscription's voicemail is set up. */
export interface VoiceMail {
  directAccessPinEnabled: boolean;
  pinCode: string;
  forwardingEmailEnabled: boolean;
  forwardingEmailAddress?: string;
  language: 'NO' | 'EN';
  voiceMenuSupportEnabled: boolean;
  notificationSmsEnabled: boolean;
}

export const usualVoiceMail = (): VoiceMail => ({
  directAccessPinEnabled: false,
  pinCode: '1937',
  forwardingEmailEnabled: false,
  language: 'NO',
  voiceMenuSupportEnabled: true,
  notificationSmsEnabled: true,
});
