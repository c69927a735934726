import { useEffect, useRef, useState } from 'react';
import { captureException } from '@/access/captureException';
import { queryClient } from '@/core/cache/queryClient';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { loadFonts } from '@/design-system/theme/loadFonts';
import { ServiceLocatorImpl } from './ServiceLocatorImpl';

/**
 * The locator of the present login lifetime. After a reset there is none for a moment: the old screens go first, then
 * whatever they still fetched for the old customer, and only then come the new ones.
 */
export function useHeldLocator() {
  const [locator, setLocator] = useState<ServiceLocator>();
  const [hasFailed, setHasFailed] = useState(false);
  const nextLocator = useRef<ServiceLocator>(undefined);

  useEffect(() => {
    if (locator || hasFailed) return;
    queryClient.clear();
    Promise.all([nextLocator.current ?? ServiceLocatorImpl.create(), loadFonts()]).then(
      ([created]) => {
        created.resetServiceLocator = (next) => {
          nextLocator.current = next;
          setLocator(undefined);
        };
        setLocator(created);
      },
      (error) => {
        captureException(error);
        setHasFailed(true);
      },
    );
  }, [locator, hasFailed]);

  return { locator, hasFailed, retry: () => setHasFailed(false) };
}
