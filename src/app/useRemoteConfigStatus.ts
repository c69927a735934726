import { useEffect } from 'react';
import { initializeRemoteConfig, isFirebaseInitialized } from '@/core/remote-config/remoteConfig';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';

const retryDelay = 2000;
const status$ = valueHolder<'loading' | 'ready'>('loading');

/** Starts remote configuration. After a second failure the app goes on with its built-in defaults. */
export function useRemoteConfigStatus() {
  const isConfigured = isFirebaseInitialized();
  useEffect(() => {
    if (!isConfigured || status$.get() === 'ready') return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isUnmounted = false;
    void initializeRemoteConfig().then((isInitialized) => {
      if (isInitialized) status$.set('ready');
      else if (!isUnmounted)
        timer = setTimeout(() => void initializeRemoteConfig().then(() => status$.set('ready')), retryDelay);
    });
    return () => {
      isUnmounted = true;
      clearTimeout(timer);
    };
  }, [isConfigured]);
  return useObservable(status$);
}
