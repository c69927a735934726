import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { MissingVpn } from './MissingVpn';
import { useInstaller } from './useInstaller';
import { useVpnProduct } from './useVpnProduct';

const consumerTexts = {
  body: 'nuvel_vpn_setup_body',
  title: 'nuvel_vpn_onboarding_section_title',
  steps: [
    'nuvel_vpn_onboarding_section_info_0',
    'nuvel_vpn_onboarding_section_info_1',
    'nuvel_vpn_onboarding_section_info_2',
  ],
  privacyTitle: 'nuvel_vpn_onboarding_section_privacy_title',
  privacyInfo: 'nuvel_vpn_onboarding_section_privacy_info',
  privacyButton: 'nuvel_vpn_onboarding_section_privacy_button',
  start: 'generic_get_started',
} as const;
const businessTexts = {
  body: 'nuvel_zone_vpn_setup_body',
  title: 'nuvel_zone_vpn_onboarding_section_title',
  steps: ['nuvel_zone_vpn_onboarding_section_info_0', 'nuvel_zone_vpn_onboarding_section_info_1'],
  privacyTitle: 'nuvel_zone_vpn_onboarding_section_privacy_title',
  privacyInfo: 'nuvel_zone_vpn_onboarding_section_privacy_info',
  privacyButton: 'nuvel_zone_vpn_onboarding_section_privacy_button',
  start: 'nuvel_zone_vpn_onboarding_get_started_button',
} as const;

/** Explains the VPN and sets it up on this phone. */
export function NuvelWifiPlusSetupScreen({ navigation }: ScreenProps<'NuvelWifiPlusSetupScreen'>) {
  const ownVpn = useVpnProduct();
  const { product } = ownVpn;
  const texts = product === 'radirOduz' ? businessTexts : consumerTexts;
  const openLink = useLinkOpener();
  const { isLoading, onContinue, refetch } = useInstaller({
    openDeviceManagement: () => navigation.navigate('VpnDeviceManagementScreen'),
    openLocationAccess: () => navigation.navigate('NuvelWifiSetupLocationAccessScreen'),
    onInstalled: () => navigation.replace('NuvelWifiPlusSetupSuccessScreen'),
    onFailure: ({ description, disclaimer, mayHaveTooManyDevices, isInstalled }) =>
      navigation.replace('FeedbackScreen', {
        title: getString('generic_error'),
        description,
        disclaimer,
        status: 'critical',
        descriptionButton: {
          label: getString('vpn_install_profile_failure_get_help_button'),
          url: remoteText('URLNuvelWifiPlussHelp'),
        },
        nextScreen: isInstalled ? 'NuvelWifiPlusOverviewScreen' : 'pop',
        ...(mayHaveTooManyDevices && {
          tertiaryButtonLabel: getString('vpn_manage_devices_screen_title'),
          tertiaryButtonOnPress: 'VpnDeviceManagementScreen',
        }),
      }),
  });
  if (!product) return <MissingVpn {...ownVpn} />;
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        { key: 'info', data: [makeText('body', getString(texts.body))] },
        {
          key: 'checklist',
          title: getString(texts.title),
          data: texts.steps.map((step) => ({
            type: 'listDescription',
            key: step,
            props: { description: getString(step), icon: 'SuccessIcon' },
          })),
        },
        {
          key: 'privacy',
          data: [
            makeFeedbackCard(getString(texts.privacyTitle), getString(texts.privacyInfo), 'info', {
              key: 'privacy_card',
              primaryAction: {
                label: getString(texts.privacyButton),
                action: () => openLink(remoteText('URLreadMorePrivacyPolicy')),
              },
            }),
          ],
        },
      ])}
      stickyFooter={
        isLoading
          ? makeSpinner('loading_spinner')
          : makeButton('activate', { label: getString(texts.start), onPress: onContinue })
      }
    />
  );
}
