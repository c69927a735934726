import { AppPackageManifest } from '@/core/appPackage';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getTermsUrl } from '@/core/terms';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { StackSlot } from '@/framework/content/types';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';

const makeLink = (key: string, text: TextKey, icon: UIIconName, onPress: () => void): StackSlot => ({
  blocks: [{ type: 'linkGroupItem', key, props: { text: getString(text), icon, onPress } }],
});

export function AboutSettingsScreen({ navigation }: Pick<ScreenProps<'AboutSettingsScreen'>, 'navigation'>) {
  const openLink = useTrustedLinkOpener();
  const aboutPage = remoteText('URLAppInfo');
  const aboutCard = makeMenuCard({
    key: 'card_section_row',
    rowKey: 'about_app_card',
    icon: 'AccountIcon',
    title: 'settings_about_ruza_veltrum',
    tagline: 'settings_get_help',
    onPress: () => openLink(aboutPage),
  });
  const version = makeGroup('appVersion_row', [
    {
      type: 'canvasListItem',
      key: 'appVersion',
      props: { textLeft: getString('settings_app_version'), textRight: AppPackageManifest.version },
    },
  ]);
  const links = makeScreenStack(
    [
      makeLink('termsLink', 'settings_terms', 'ExternalLinkIcon', () =>
        openLink(getTermsUrl({ termsType: 'dozeZizuvar' })),
      ),
      makeLink('privacyPolicyLink', 'settings_privacy_policy', 'ExternalLinkIcon', () =>
        openLink(remoteText('URLreadMorePrivacyPolicy')),
      ),
      makeLink('licensesLink', 'settings_about_third_party_licenses', 'RightIcon', () =>
        navigation.navigate('LicensesScreen'),
      ),
    ],
    'links_row',
    { canvas: true },
  );
  return (
    <Screen
      layout="default"
      content={makeScreenContent([{ data: aboutPage ? [aboutCard] : [] }, { data: [version, links] }])}
    />
  );
}
