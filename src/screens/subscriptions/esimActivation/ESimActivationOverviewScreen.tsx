import { useAAL3 } from '@/access/useAAL3';
import { usePreference } from '@/core/preferences/usePreference';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { ScreenProps } from '@/framework/navigation/types';
import { useSupportsEsim } from '../simCards/useSupportsEsim';

const makeChoice = (
  key: string,
  [icon, title, tagline]: [UIIconName, TextKey, TextKey],
  onPress: () => void,
) =>
  makeScreenStack(
    [
      {
        onPress,
        blocks: [
          {
            type: 'circleIcon',
            key: `${key}_row`,
            props: { icon, title: getString(title), tagline: getString(tagline), isInteractive: true },
          },
        ],
      },
    ],
    `elevated_action_card_activate_${key}`,
  );

const noSupport = (): ContentItem =>
  makeFeedbackCard(
    getString('esim_overview_activate_screen_esim_not_supported_title'),
    getString('esim_overview_activate_screen_esim_not_supported_description'),
    'warning',
    undefined,
    undefined,
    undefined,
    'no_support_feedback',
  );

/** Whether an eSIM goes onto this phone or another one. Its code is only shown to a strong login. */
export function ESimActivationOverviewScreen({
  params: { iccId, msisdn },
  navigation,
}: ScreenProps<'ESimActivationOverviewScreen'>) {
  const supportsEsim = useSupportsEsim();
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) => navigation.navigate('Intro', params));
  const choose = (type: 'download' | 'qr') => () => {
    if (hasAAL3) navigation.navigate('ESimActivationScreen', { iccId, msisdn, type });
    else requestAAL3();
  };
  const onThisDevice = makeChoice(
    'on_device',
    [
      'DownloadTrayIcon',
      'esim_overview_activate_on_device_title',
      'esim_overview_activate_on_device_tagline',
    ],
    choose('download'),
  );
  const onOtherDevice = makeChoice(
    'on_other_device',
    [
      'QrIcon',
      'esim_overview_activate_on_other_device_title',
      'esim_overview_activate_on_other_device_tagline',
    ],
    choose('qr'),
  );
  const waiting: ContentItem = { type: 'activityIndicator', key: 'loading', props: { size: 'small' } };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          type: 'blank',
          key: 'section_0',
          data: [
            {
              type: 'descriptionText',
              key: 'body',
              props: { description: getString('esim_overview_activate_screen_body') },
            },
            supportsEsim === 'loading' ? waiting : supportsEsim ? onThisDevice : { type: 'none' },
            onOtherDevice,
            supportsEsim === false ? noSupport() : { type: 'none' },
          ],
        },
      ])}
    />
  );
}
