import { useFetchMissingLinks } from '@/access/useFetchMissingLinks';
import { usePreference } from '@/core/preferences/usePreference';
import { getString, getTextLanguageForAPI } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';
import { useDeveloperSection } from './useDeveloperSection';
import { useLogOut } from './useLogOut';

export function SettingsScreen({ navigation }: Pick<ScreenProps<'SettingsScreen'>, 'navigation'>) {
  const [selfServiceURL] = usePreference('veltrumIDSelfServiceURL');
  useFetchMissingLinks();
  const openLink = useLinkOpener();
  const [isLoggingOut, askToLogOut] = useLogOut();
  const developerSection = useDeveloperSection(navigation);
  const locale = getTextLanguageForAPI() === 'EN' ? 'en' : 'no';

  const cards = [
    makeMenuCard({
      key: 'manageVeltrumIdCard',
      rowKey: 'veltrumIdRow',
      icon: 'PersonIcon',
      title: 'manage_veltrumID_settings_card_title',
      tagline: selfServiceURL ? 'manage_veltrumID_settings_card_description' : 'generic_loading',
      interactiveIcon: 'ExternalLinkIcon',
      onPress: selfServiceURL ? () => openLink(`${selfServiceURL}?locale=${locale}`) : undefined,
    }),
    makeMenuCard({
      key: 'permissionsCard',
      rowKey: 'permissionsRow',
      icon: 'LockOutlineClosedIcon',
      title: 'settings_permissions',
      tagline: 'settings_permissions_card_subtitle',
      onPress: () => navigation.push('PermissionSettingsScreen'),
    }),
    makeMenuCard({
      key: 'contactInfoCard',
      rowKey: 'contactInfoRow',
      icon: 'AtIcon',
      title: 'contact_info_settings_card_title',
      tagline: 'contact_info_settings_card_subtitle',
      onPress: () => navigation.push('ContactInfoSettingsScreen'),
    }),
    makeMenuCard({
      key: 'appSettingsCard',
      rowKey: 'appSettingsRow',
      icon: 'FilterIcon',
      title: 'app_settings_card_title',
      tagline: 'app_settings_card_subtitle',
      onPress: () => navigation.push('AppSettingsScreen'),
    }),
    makeMenuCard({
      key: 'AboutCard',
      rowKey: 'AboutRow',
      icon: 'QuestionCircleOutlineIcon',
      title: 'about_settings_card_title',
      tagline: 'about_settings_card_subtitle',
      onPress: () => navigation.push('AboutSettingsScreen'),
    }),
  ];
  const logoutButton: ContentItem = {
    type: 'canvasButtonDynamic',
    key: 'logoutButton',
    props: {
      type: 'secondary',
      alignment: 'left',
      label: getString(isLoggingOut ? 'generic_waiting' : 'settings_log_out'),
      disabled: isLoggingOut,
      onPress: askToLogOut,
    },
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([{ key: 'menu', data: [...cards, logoutButton] }, ...developerSection])}
      stickySectionHeadersEnabled
    />
  );
}
