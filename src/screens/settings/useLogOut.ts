import { useState } from 'react';
import { logOut } from '@/access/logOut';
import { captureException } from '@/core/captureException';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { showDialog } from '@/platform/dialog';

/** Logs out after the user has confirmed. */
export function useLogOut(): [isLoggingOut: boolean, askToLogOut: () => void] {
  const locator = useServiceLocator();
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  const run = () => {
    setIsLoggingOut(true);
    logOut(locator)
      .catch(captureException)
      .finally(() => setIsLoggingOut(false));
  };
  const ask = () =>
    showDialog(
      getString('settings_confirm_log_out'),
      undefined,
      [
        { text: getString('settings_log_out'), style: 'destructive', onPress: run },
        { text: getString('generic_cancel'), style: 'cancel', isPreferred: true },
      ],
      { cancelable: true },
    );
  return [isLoggingOut, ask];
}
