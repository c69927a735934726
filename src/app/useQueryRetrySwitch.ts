import { useEffect } from 'react';
import { isProductionBackend } from '@/access/isProductionBackend';
import { disableQueryRetries$ } from '@/core/cache/queryClient';
import { usePreference } from '@/core/preferences/usePreference';

/** Developers may turn retries off, except in production. */
export function useQueryRetrySwitch(): void {
  const [backend] = usePreference('_selectedBackend');
  const [isOff] = usePreference('_devDisableQueryRetries');
  useEffect(() => {
    disableQueryRetries$.set(!isProductionBackend(backend) && isOff);
  }, [backend, isOff]);
}
