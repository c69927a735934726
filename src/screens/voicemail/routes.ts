import { text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const voiceMailRoutes = {
  ChangeVoiceMailEmailForwardingAddressScreen: {
    title: 'ChangeVoiceMailEmailForwardingAddressScreen:screen_title',
    trackingId: 'change_voice_mail_email_forwarding_address',
    params: { msisdn: text },
  },
  ChangeVoiceMailPinCodeScreen: {
    title: 'ChangeVoiceMailPinCodeScreen:screen_title',
    trackingId: 'change_voice_mail_pin_code',
    params: { msisdn: text },
  },
  VoiceMailSettingsScreen: {
    title: 'VoiceMailSettingsScreen:screen_title',
    trackingId: 'voice_mail_settings',
    params: { msisdn: text },
  },
} as const satisfies RouteRecords;
