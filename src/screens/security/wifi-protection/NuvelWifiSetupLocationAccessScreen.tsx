import { usePermissionsService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useLocationAccessOnDone } from './useNuvelWifiSetupLocationAccessScreenDelegate';

/** The system tells the name of a Wi-Fi only to apps that may read the phone's location. */
export function NuvelWifiSetupLocationAccessScreen({
  navigation,
}: ScreenProps<'NuvelWifiSetupLocationAccessScreen'>) {
  const permissions = usePermissionsService();
  const onDone = useLocationAccessOnDone();
  const [product] = usePreference('nuvelWiFi');
  const isBusiness = product === 'radirOduz';

  const allow = async () => {
    await permissions.requestLocationPermission();
    // The question may have been answered twice, or the screen been left meanwhile.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    onDone?.();
  };
  const deny = () =>
    navigation.replace('FeedbackScreen', {
      screenTitle: getString('nuvel_vpn_onboarding_screen_title'),
      title: getString('NuvelWifiSetupLocationAccess:permission_denied_title'),
      description: getString('NuvelWifiSetupLocationAccess:permission_denied_description'),
      status: 'warning',
      primaryButtonLabel: getString('generic_close'),
      tertiaryButtonLabel: getString('vpn_location_access_primary_button_title'),
      tertiaryButtonOnPress: 'NuvelWifiSetupLocationAccessScreen',
    });
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          title: getString(
            isBusiness ? 'vpn_nuvel_zone_location_access_section_title' : 'vpn_location_access_section_title',
          ),
          data: [
            makeText(
              'body',
              getString(isBusiness ? 'vpn_nuvel_zone_location_access_body' : 'vpn_location_access_body'),
            ),
          ],
        },
      ])}
      stickyFooter={makeGroup('footer', [
        makeButton('primaryButton', {
          label: getString('vpn_location_access_primary_button_title'),
          onPress: () => void allow(),
        }),
        makeButton('tertiaryButton', { type: 'tertiary', label: getString('generic_deny'), onPress: deny }),
      ])}
    />
  );
}
