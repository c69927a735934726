import type { SmsConfigCopyStatus, VoiceConfigIncomingVoiceIsBlocked } from '../../value-sets';

/** What a subscription's twin SIM card receives too. */
export type TwinConfig = {
  /** "DISABLED" when the customer can't choose. */
  smsConfig?: { copyStatus?: SmsConfigCopyStatus };
  mmsConfig?: { receiveCopy?: boolean };
  /** The state of the block on calls to the twin: "SUBSCRIBED" means that it does not ring. */
  voiceConfig?: { incomingVoiceIsBlocked?: VoiceConfigIncomingVoiceIsBlocked };
};

/** Always sent whole. */
export type NewTwinConfig = {
  smsConfig: { copyStatus: Exclude<SmsConfigCopyStatus, 'DISABLED'> };
  mmsConfig: { receiveCopy: boolean };
  voiceConfig: { incomingVoiceIsBlocked: VoiceConfigIncomingVoiceIsBlocked };
};
