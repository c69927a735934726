import { useAAL3 } from '@/access/useAAL3';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';
import { useSupportsEsim } from '../model/sim-cards/useSupportsEsim';

const noSupport = (): ContentItem =>
  makeFeedbackCard(
    getString('esim_overview_activate_screen_esim_not_supported_title'),
    getString('esim_overview_activate_screen_esim_not_supported_description'),
    'warning',
    { key: 'no_support_feedback' },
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
  const onThisDevice = makeMenuCard({
    key: 'elevated_action_card_activate_on_device',
    rowKey: 'download_row',
    icon: 'DownloadTrayIcon',
    title: 'esim_overview_activate_on_device_title',
    tagline: 'esim_overview_activate_on_device_tagline',
    onPress: choose('download'),
  });
  const onOtherDevice = makeMenuCard({
    key: 'elevated_action_card_activate_on_other_device',
    rowKey: 'qr_row',
    icon: 'QrIcon',
    title: 'esim_overview_activate_on_other_device_title',
    tagline: 'esim_overview_activate_on_other_device_tagline',
    onPress: choose('qr'),
  });
  const waiting = makeSpinner('loading');
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'section_0',
          data: [
            makeText('body', getString('esim_overview_activate_screen_body')),
            supportsEsim === 'loading' ? waiting : supportsEsim && onThisDevice,
            onOtherDevice,
            supportsEsim === false && noSupport(),
          ],
        },
      ])}
    />
  );
}
