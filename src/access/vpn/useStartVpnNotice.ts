import { secondsInDay } from 'date-fns/constants';
import { captureException } from '@/core/captureException';
import { usePreference } from '@/core/preferences/usePreference';
import { secondsNow } from '@/platform/clock';
import { useIsAbroad } from './useIsAbroad';

/** Starts the notice "VPN is on" for a day, and notes whether the phone is abroad, which it also tells. */
export function useStartVpnNotice(): (networkName: string | undefined) => void {
  const [, setNotice] = usePreference('nuvelVpnConnectedCardExpiryTime');
  const [, setIsAbroad] = usePreference('isAbroad');
  const checkIsAbroad = useIsAbroad();
  return (networkName) => {
    setNotice({ networkName, expiryTime: secondsNow() + secondsInDay });
    // Not awaited, since locating the phone may take long.
    checkIsAbroad()
      .then((answer) => setIsAbroad(answer ?? false))
      .catch(captureException);
  };
}
