import type { UseQueryResult } from '@tanstack/react-query';
import type {
  ForwardingAddress,
  MenuLanguage,
  PinCode,
} from '@/api-client/services/voice-mail-configuration/types';
import { getLanguageName, getString, type TextKey } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { describeNone } from '@/screens/shared/reading/checkNone';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { VoiceMailSwitch } from './useVoiceMailSwitch';

type Read<Data = unknown> = Pick<UseQueryResult<Data>, 'data' | 'error' | 'refetch'>;

const makeSection = (key: string, title: TextKey, reads: readonly Read[], rows: ContentItem[]) => {
  const failed = reads.find(({ data, error }) => !data && error);
  const data = failed ? [makeReadErrorCard(failed.error, failed.refetch, { key: `${key}_error` })] : rows;
  return { key, title: getString(title), data } satisfies ScreenSection;
};

const makeSwitchRow = (
  key: string,
  [description, info]: [TextKey, TextKey],
  { isOn, toggle, isDisabled }: VoiceMailSwitch,
): ContentItem => ({
  type: 'switchItem',
  key,
  props: {
    description: getString(description),
    info: getString(info),
    selected: isOn,
    disabled: isDisabled,
    onPress: toggle,
  },
});

const makeRowsCard = (key: string, rows: (ContentItem | undefined)[]): ContentItem =>
  makeScreenStack(
    rows.flatMap((row) => (row ? [{ blocks: [row] }] : [])),
    key,
  );

interface PinSection {
  required: VoiceMailSwitch;
  requiredRead: Read;
  pinRead: Read<PinCode>;
  onChange: () => void;
  isSending: boolean;
  sendBySms: () => void;
}

export function makePinSection(pin: PinSection): ScreenSection {
  const { required, pinRead } = pin;
  const pinCode = pinRead.data?.pinCode;
  const changeRow: ContentItem = {
    type: 'detailsGhostButtonBlock',
    key: 'pinCode_change_button',
    props: {
      detailsText: pinRead.data ? '****' : getString('generic_loading'),
      buttonTitle: getString(pinCode ? 'generic_change' : 'generic_add'),
      buttonDisabled: pinCode === undefined,
      onPress: pin.onChange,
    },
  };
  return makeSection(
    'pin_code',
    'VoiceMailSettingsScreen:pin_code_setting_title',
    [pin.requiredRead, pinRead],
    [
      makeRowsCard('pinCodeEnabled_card', [
        makeSwitchRow(
          'pinCode_switch',
          [
            'VoiceMailSettingsScreen:pin_code_setting_description',
            'VoiceMailSettingsScreen:pin_code_setting_info',
          ],
          required,
        ),
        required.isOn ? changeRow : undefined,
      ]),
      {
        type: 'canvasButtonDynamic',
        key: 'sendPinCodeBySMS',
        props: {
          type: 'secondary',
          size: 'S',
          alignment: 'left',
          label: getString('VoiceMailSettingsScreen:pin_code_setting_button_title'),
          disabled: pin.isSending,
          onPress: pin.sendBySms,
        },
      },
    ],
  );
}

interface ForwardingSection {
  forwarding: VoiceMailSwitch;
  forwardingRead: Read;
  addressRead: UseQueryResult<ForwardingAddress>;
  onChange: () => void;
}

export const makeForwardingSection = (section: ForwardingSection): ScreenSection => {
  const { forwarding, forwardingRead, addressRead } = section;
  const address = addressRead.data?.forwardingEmailAddress;
  return makeSection(
    'forwarding',
    'VoiceMailSettingsScreen:forwarding_setting_title',
    [forwardingRead, addressRead],
    [
      makeRowsCard('forwardingEmailEnabled_card', [
        makeSwitchRow(
          'forwardingEmail_switch',
          [
            'VoiceMailSettingsScreen:forwarding_setting_description',
            'VoiceMailSettingsScreen:forwarding_setting_info',
          ],
          { ...forwarding, isDisabled: forwarding.isDisabled || !address },
        ),
        {
          type: 'detailsGhostButtonBlock',
          key: 'forwardingEmail_change_button',
          props: {
            detailsText: address || describeNone(addressRead, (say) => say('missing_information')),
            buttonTitle: getString(address ? 'generic_change' : 'generic_add'),
            buttonDisabled: !addressRead.data,
            onPress: section.onChange,
          },
        },
      ]),
    ],
  );
};

interface LanguageSection {
  query: Read;
  language?: MenuLanguage['language'];
  isDisabled: boolean;
  choose: (language: MenuLanguage['language']) => void;
}

export const makeLanguageSection = ({
  query,
  language,
  isDisabled,
  choose,
}: LanguageSection): ScreenSection =>
  makeSection(
    'menu_language',
    'VoiceMailSettingsScreen:menu_language_setting_title',
    [query],
    [
      makeChoiceCard(
        'menuLanguage_card',
        'radioButtonItem',
        [['NO', 'nb'] as const, ['EN', 'en'] as const].map(([choice, name]) => ({
          key: `${choice.toLowerCase()}_LanguageRadio`,
          description: getLanguageName(name) ?? choice,
          selected: language === choice,
          disabled: isDisabled,
          onPress: () => choose(choice),
        })),
      ),
    ],
  );

export const makeSupportSection = (support: VoiceMailSwitch, read: Read): ScreenSection =>
  makeSection(
    'menu_support',
    'VoiceMailSettingsScreen:menu_support_setting_title',
    [read],
    [
      makeRowsCard('menu_support_card', [
        makeSwitchRow(
          'menuSupport_switch',
          [
            'VoiceMailSettingsScreen:menu_support_setting_description',
            'VoiceMailSettingsScreen:menu_support_setting_info',
          ],
          support,
        ),
      ]),
    ],
  );

export const makeNotificationsSection = (notification: VoiceMailSwitch, read: Read): ScreenSection =>
  makeSection(
    'notifications',
    'VoiceMailSettingsScreen:notifications_setting_title',
    [read],
    [
      makeRowsCard('sms_notifications_card', [
        makeSwitchRow(
          'smsNotification_switch',
          [
            'VoiceMailSettingsScreen:sms_notifications_setting_description',
            'VoiceMailSettingsScreen:sms_notifications_setting_info',
          ],
          notification,
        ),
      ]),
    ],
  );
