import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';

export function NuvelWifiPlusSetupSuccessScreen({
  navigation,
}: ScreenProps<'NuvelWifiPlusSetupSuccessScreen'>) {
  const [product] = usePreference('nuvelWiFi');
  const isBusiness = product === 'radirOduz';
  return (
    <FeedbackLayout
      status="success"
      title={getString(
        isBusiness
          ? 'NuvelWifiPlusSetupSuccessScreen_nuvel_zone_section_title'
          : 'NuvelWifiPlusSetupSuccessScreen_section_title',
      )}
      body={getString(
        isBusiness
          ? 'NuvelWifiPlusSetupSuccessScreen_nuvel_zone_description'
          : 'NuvelWifiPlusSetupSuccessScreen_description',
      )}
      primaryFooterButton={{
        label: getString('generic_close'),
        onPress: () => navigation.popTo('NuvelWifiPlusOverviewScreen'),
      }}
    />
  );
}
