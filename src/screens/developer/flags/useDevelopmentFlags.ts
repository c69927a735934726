import { useEffect } from 'react';
import { isProductionBackend } from '@/access/isProductionBackend';
import { usePreference } from '@/core/preferences/usePreference';
import type { ContentItem } from '@/framework/content/types';

type DevelopmentFlag =
  | 'debugLocalization'
  | '_devShowImageSource'
  | 'shortVippsTimeout'
  | '_devShowCurrentTrackingIdentifier'
  | '_devHideAllowPushMessage'
  | '_devShopDebugMode'
  | '_devShowMockOffersContent'
  | '_devShowVPNConnectionStatus'
  | '_devDisableQueryRetries';

function useDevelopmentFlag(key: DevelopmentFlag, label: string): ContentItem & { type: 'switchItem' } {
  const [isOn, setIsOn] = usePreference(key);
  const [backend] = usePreference('_selectedBackend');
  // Retries can't be switched off against production.
  const isProtected = key === '_devDisableQueryRetries' && isProductionBackend(backend);
  useEffect(() => {
    if (isProtected && isOn) setIsOn(false);
  }, [isProtected, isOn, setIsOn]);
  return {
    type: 'switchItem',
    key,
    props: {
      description: label,
      selected: !!isOn && !isProtected,
      disabled: isProtected,
      onPress: () => setIsOn(!isOn),
    },
  };
}

/** Switches for developers of the app. */
export const useDevelopmentFlags = () => [
  useDevelopmentFlag('debugLocalization', 'Localization debugging'),
  useDevelopmentFlag('_devShowImageSource', 'Show Image Sources'),
  useDevelopmentFlag('shortVippsTimeout', 'Short Vipps timeouts'),
  useDevelopmentFlag('_devShowCurrentTrackingIdentifier', 'Show current tracking identifier'),
  useDevelopmentFlag('_devHideAllowPushMessage', 'Hide allow push notification message on peronal overview'),
  useDevelopmentFlag('_devShopDebugMode', 'Shop Testing'),
  useDevelopmentFlag('_devShowMockOffersContent', 'Show test offers in offers screen'),
  useDevelopmentFlag('_devShowVPNConnectionStatus', 'Show VPN debug info on Nuvel VPN Overview'),
  useDevelopmentFlag('_devDisableQueryRetries', 'Disable query retries in development'),
];
