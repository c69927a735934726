import { useEffect } from 'react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { DialogHost } from '@/platform/dialog';
import { startMouseScroll } from '@/platform/mouseScroll';
import { notifications } from '@/platform/notifications';
import { ApiAccess } from './ApiAccess';
import { ErrorBoundary } from './ErrorBoundary';
import { PersistedCache } from './PersistedCache';
import { StartFailure } from './StartFailure';
import { ThemedApp } from './ThemedApp';
import { useHeldLocator } from './useHeldLocator';
import { useRemoteConfigStatus } from './useRemoteConfigStatus';

function Root() {
  const { locator, hasFailed, retry } = useHeldLocator();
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
          <ThemedApp />
        </PersistedCache>
      </ApiAccess>
    </ServiceLocatorContext>
  );
}

export function App() {
  useEffect(startMouseScroll, []);
  return (
    <ErrorBoundary>
      <Root />
      <DialogHost />
    </ErrorBoundary>
  );
}
