import { usePermissionsService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { VpnState } from '@/core/locator/VpnService';
import { location } from '@/platform/location';

/** Tells whether the phone is outside Norway. No answer unless the VPN runs and the position may be read. */
export function useIsAbroad(): () => Promise<boolean | undefined> {
  const { state$ } = useVpnService();
  const { locationPermissionStatus$ } = usePermissionsService();
  return async () => {
    if (state$.get() !== VpnState.CONNECTED || locationPermissionStatus$.get() !== 'granted')
      return undefined;
    return (await location.getCountryCode()) !== 'NO';
  };
}
