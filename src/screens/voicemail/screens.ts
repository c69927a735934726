export { ChangeVoiceMailEmailForwardingAddressScreen } from './ChangeVoiceMailEmailForwardingAddressScreen';
export { ChangeVoiceMailPinCodeScreen } from './ChangeVoiceMailPinCodeScreen';
export { VoiceMailSettingsScreen } from './VoiceMailSettingsScreen';
