import { useEffect, useRef, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { captureException } from '@/core/captureException';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { loadFonts } from '@/design-system/theme/loadFonts';
import { prefetchScreen } from '@/framework/navigation/RouteScreen';
import { leavePages } from '@/platform/pageAddress';
import { ServiceLocatorImpl } from './ServiceLocatorImpl';

/** Fetches the front page's code early for logged-in customers, so that no empty page shows first. */
async function createLocator() {
  const locator = await ServiceLocatorImpl.create();
  if (locator.getPreferencesService().get('auth')) await prefetchScreen('PersonalOverview');
  return locator;
}

/**
 * The locator of the current login. After a reset there is none for a moment: the old screens are unmounted, then the
 * answers that they fetched for the former customer are removed, and only then the new screens are shown.
 */
export function useCurrentLocator() {
  const [locator, setLocator] = useState<ServiceLocator>();
  const [hasFailed, setHasFailed] = useState(false);
  const nextLocator = useRef<ServiceLocator>(undefined);

  useEffect(() => {
    if (locator || hasFailed) return;
    queryClient.clear();
    if (nextLocator.current) leavePages();
    Promise.all([nextLocator.current ?? createLocator(), loadFonts()]).then(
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
