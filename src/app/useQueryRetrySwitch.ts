import { useEffect } from 'react';
import { disableQueryRetries$ } from '@/core/cache/queryClient';
import { usePreference } from '@/core/preferences/usePreference';

/** Developers may turn retries off, except in production, which is also the backend when none is chosen. */
export function useQueryRetrySwitch(): void {
  const [backend] = usePreference('_selectedBackend');
  const [isOff] = usePreference('_devDisableQueryRetries');
  useEffect(() => {
    disableQueryRetries$.set(!!backend && !backend.toLowerCase().includes('prod') && isOff);
  }, [backend, isOff]);
}
