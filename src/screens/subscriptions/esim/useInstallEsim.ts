import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { refetchAfterChange } from '@/core/cache/refetchAfterChange';
import { captureException } from '@/core/captureException';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { showDialog } from '@/platform/dialog';
import { showLastingSnack } from '@/screens/shared/changing/showLastingSnack';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { installEsim } from '../model/sim-cards/installEsim';

/** Puts an eSIM on this phone and tells how it went. */
export function useInstallEsim() {
  const queryClient = useQueryClient();
  const navigation = useAppNavigation();
  const snackService = useSnackService();
  const [isInstalling, setIsInstalling] = useState(false);

  const install = async (activationCode: string) => {
    setIsInstalling(true);
    const isInstalled = await installEsim(activationCode).then(
      () => true,
      (error: unknown) => {
        captureException(error);
        return false;
      },
    );
    setIsInstalling(false);
    if (isInstalled) refetchAfterChange(queryClient, invalidatedBySubscriptionChange);
    const title = getString(isInstalled ? 'generic_order_completed' : 'generic_error');
    const text = getString(isInstalled ? 'generic_success' : 'esim_activate_screen_generic_fallback_error');
    // No dialog over another screen.
    if (navigation.isFocused()) showDialog(title, text);
    else showLastingSnack(snackService, [title, text]);
  };
  return { isInstalling, install: (activationCode: string) => void install(activationCode) };
}
