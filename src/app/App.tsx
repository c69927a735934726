import { useEffect } from 'react';
import { Boundary } from '@/core/Boundary';
import { useResetAfterCrash } from '@/core/cache/useResetAfterCrash';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { TapGuard } from '@/design-system/elements/TapGuard';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { DialogHost } from '@/platform/dialog';
import { startMouseScroll } from '@/platform/mouseScroll';
import { notifications } from '@/platform/notifications';
import { ApiAccess } from './ApiAccess';
import { PersistedCache } from './PersistedCache';
import { StartFailure } from './StartFailure';
import { ThemedApp } from './ThemedApp';
import { useCurrentLocator } from './useCurrentLocator';
import { useRemoteConfigStatus } from './useRemoteConfigStatus';

/** The last error boundary: renders the whole app again and refetches its data. */
function Crashed({ retry }: { retry: () => void }) {
  useResetAfterCrash();
  return <StartFailure onRetry={retry} />;
}

function Root() {
  const { locator, hasFailed, retry } = useCurrentLocator();
  const isReady = useRemoteConfigStatus() === 'ready' && !!locator;
  useEffect(() => {
    if (isReady) notifications.setBadgeCount(0);
  }, [isReady]);

  if (hasFailed) return <StartFailure onRetry={retry} />;
  if (!isReady) return <LoadingScreen />;
  return (
    <ServiceLocatorContext value={locator}>
      <ApiAccess locator={locator}>
        <PersistedCache preferences={locator.getPreferencesService()}>
          <Boundary renderFailure={(retry) => <Crashed retry={retry} />}>
            <ThemedApp />
          </Boundary>
        </PersistedCache>
      </ApiAccess>
    </ServiceLocatorContext>
  );
}

export function App() {
  useEffect(startMouseScroll, []);
  return (
    <TapGuard>
      <Boundary renderFailure={(retry) => <StartFailure onRetry={retry} />}>
        <AboveKeyboard>
          <Root />
        </AboveKeyboard>
        <DialogHost />
      </Boundary>
    </TapGuard>
  );
}
