import type { NewTwinConfig, TwinConfig } from '@/api-client/services/mobile-traffic-configuration/types';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackSlot } from '@/framework/content/types';

/** All settings, as they are shown and saved. What the service leaves out counts as not received. */
export const completeTwinConfig = (config: TwinConfig): NewTwinConfig => ({
  smsConfig: { copyStatus: config.smsConfig?.copyStatus === 'ON' ? 'ON' : 'OFF' },
  mmsConfig: { receiveCopy: config.mmsConfig?.receiveCopy ?? false },
  voiceConfig: { incomingVoiceIsBlocked: config.voiceConfig?.incomingVoiceIsBlocked ?? 'SUBSCRIBED' },
});

/** The network takes a while to block or allow calls; until then nothing else can be chosen for them. */
export const areCallsChanging = ({ voiceConfig }: TwinConfig) =>
  voiceConfig?.incomingVoiceIsBlocked === 'ADDING' || voiceConfig?.incomingVoiceIsBlocked === 'REMOVING';

const texts = {
  sms: { description: 'sim_update_twin_sms_title', info: 'sim_update_twin_sms_description' },
  mms: { description: 'sim_update_twin_mms_title', info: 'sim_update_twin_mms_description' },
  voice: { description: 'sim_update_twin_voice_title', info: 'sim_update_twin_voice_description' },
} as const;

const textsOf = (setting: keyof typeof texts) => ({
  description: getString(texts[setting].description),
  info: getString(texts[setting].info),
});

interface Choice {
  setting: keyof typeof texts;
  isReceived: boolean;
  isFixed?: boolean;
  toggle: () => void;
}

/** The whole slot can be pressed, but screen readers announce only its row. */
const makeChoice = ({ setting, isReceived, isFixed, toggle }: Choice): StackSlot => ({
  onPress: isFixed ? undefined : toggle,
  accessibilityRole: 'none',
  blocks: [
    {
      type: 'checkboxItem',
      key: `${setting}Config`,
      props: { ...textsOf(setting), checked: isReceived, disabled: isFixed, onPress: toggle },
    },
  ],
});

const makeCallLink = (onPress: () => void): StackSlot => ({
  blocks: [
    { type: 'descriptionInfoText', key: 'update_twin_voice', props: textsOf('voice') },
    {
      type: 'callToAction',
      key: 'voiceConfig',
      props: { label: getString('sim_update_twin_edit_settings_link'), icon: 'ExternalLinkIcon', onPress },
    },
  ],
});

interface TwinSettings {
  config: TwinConfig;
  onChange: (change: Partial<NewTwinConfig>) => void;
  /** Opens the page that decides about calls, when this screen doesn't. */
  openCallSettings?: () => void;
}

/** What the twin card receives too. */
export function makeTwinSettings({ config, onChange, openCallSettings }: TwinSettings) {
  const { smsConfig, mmsConfig, voiceConfig } = completeTwinConfig(config);
  const receivesSms = smsConfig.copyStatus === 'ON';
  const { receiveCopy } = mmsConfig;
  const block = voiceConfig.incomingVoiceIsBlocked;
  const receivesCalls = block === 'UNSUBSCRIBED' || block === 'REMOVING';
  return makeScreenStack(
    [
      makeChoice({
        setting: 'sms',
        isReceived: receivesSms,
        isFixed: config.smsConfig?.copyStatus === 'DISABLED',
        toggle: () => onChange({ smsConfig: { copyStatus: receivesSms ? 'OFF' : 'ON' } }),
      }),
      makeChoice({
        setting: 'mms',
        isReceived: receiveCopy,
        toggle: () => onChange({ mmsConfig: { receiveCopy: !receiveCopy } }),
      }),
      openCallSettings
        ? makeCallLink(openCallSettings)
        : makeChoice({
            setting: 'voice',
            isReceived: receivesCalls,
            isFixed: areCallsChanging(config),
            toggle: () =>
              onChange({
                voiceConfig: { incomingVoiceIsBlocked: receivesCalls ? 'SUBSCRIBED' : 'UNSUBSCRIBED' },
              }),
          }),
    ],
    'configChange',
  );
}
