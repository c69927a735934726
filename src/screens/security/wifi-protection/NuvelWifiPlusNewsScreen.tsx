import { useEffect, useEffectEvent } from 'react';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';

/** Tells customers who already had the VPN that it can now start by itself. Announced until it has been opened once. */
export function NuvelWifiPlusNewsScreen({ navigation }: ScreenProps<'NuvelWifiPlusNewsScreen'>) {
  const [product] = usePreference('nuvelWiFi');
  const isSynced = useFeature('featureFlagCustomerSettingsMigration');
  const [hasSeenNews, setHasSeenNews] = usePreference('dismissedNewNuvelVpnFeature', isSynced);
  const see = useEffectEvent(() => {
    if (!hasSeenNews) setHasSeenNews(true);
  });
  useEffect(() => see(), []);

  const productName = getString(
    product === 'radirOduz' ? 'generic_radiroduz_wifi_product_name' : 'generic_nuvel_wifi_product_name',
  );
  useTitle(productName);
  return (
    <FeedbackLayout
      status="info"
      title={getString('NuvelWifiPlusNewsScreen:title__format', { productName })}
      body={getString('NuvelWifiPlusNewsScreen:screen_description')}
      primaryFooterButton={{
        label: getString('generic_continue'),
        onPress: () => navigation.popTo('NuvelWifiPlusSetupScreen'),
      }}
    />
  );
}
