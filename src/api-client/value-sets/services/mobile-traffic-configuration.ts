import { type ValueOf, valueSet } from '../valueSet';

export const SmsConfigCopyStatus = valueSet('ON', 'OFF', 'DISABLED');
export type SmsConfigCopyStatus = ValueOf<typeof SmsConfigCopyStatus>;
export const VoiceConfigIncomingVoiceIsBlocked = valueSet('SUBSCRIBED', 'UNSUBSCRIBED', 'ADDING', 'REMOVING');
export type VoiceConfigIncomingVoiceIsBlocked = ValueOf<typeof VoiceConfigIncomingVoiceIsBlocked>;
