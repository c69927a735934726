import { useEffect, useState } from 'react';
import { useAuthContext } from '@/access/AuthContext';
import { useSelectedBackend } from '@/access/backends';
import { finishLogin } from '@/access/finishLogin';
import { useAuthService, useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';

/** Where the login of this screen stands. "returned": its browser was open and is closed again, without a login. */
type Progress = 'notStarted' | 'finishing' | 'returned' | 'loggedIn';

/** A login from the button to the stored tokens, with what the screen shows of it. */
export function useLogin(isScopeUpdate: boolean) {
  const locator = useServiceLocator();
  const backend = useSelectedBackend();
  const [progress, setProgress] = useState<Progress>('notStarted');

  const onBrowserClosed = async (redirect?: string) => {
    setProgress('finishing');
    let isLoggedIn = false;
    try {
      isLoggedIn = await finishLogin(locator, redirect);
    } finally {
      setProgress(isLoggedIn ? 'loggedIn' : 'returned');
    }
  };
  const context = useAuthContext(backend, locator.getPreferencesService(), onBrowserClosed, isScopeUpdate);
  const isRequested = useObservable(context.authRequested$);
  const browserError$ = context.lastError$;
  const authService = useAuthService();
  const providerError$ = authService.lastError$;
  const providerError = useObservable(providerError$);
  const browserError = useObservable(browserError$);
  // Clears the error of an abandoned step-up, which would otherwise show after the next log-out. The error of a
  // reset is kept for exactly that.
  useEffect(
    () => () => {
      if (!authService.disabled) authService.lastError$.set(undefined);
    },
    [authService],
  );
  const forgetErrors = () => {
    browserError$.set(undefined);
    providerError$.set(undefined);
  };

  return {
    backend,
    progress,
    isBusy: isRequested || progress === 'finishing',
    error: browserError ?? providerError,
    forgetErrors,
    logIn: ({ skipSSO = false, acrValues }: { skipSSO?: boolean; acrValues?: readonly string[] }) => {
      forgetErrors();
      context.startAuthentication(skipSSO, acrValues);
    },
  };
}

export type Login = ReturnType<typeof useLogin>;
