import { useEffect } from 'react';
import { disableQueryRetries$ } from '@/core/cache/queryClient';
import { usePreference } from '@/core/preferences/usePreference';

/** Developers may turn retries off, but never against production, which also no chosen backend means. */
export function useQueryRetrySwitch(): void {
  const [backend] = usePreference('_selectedBackend');
  const [isOff] = usePreference('_devDisableQueryRetries');
  useEffect(() => {
    disableQueryRetries$.set(!!backend && !backend.toLowerCase().includes('prod') && isOff);
  }, [backend, isOff]);
}
