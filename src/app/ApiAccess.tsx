import { type ReactNode, useLayoutEffect, useState } from 'react';
import { ejectApiInterceptors, setApiInterceptors } from '@/access/interceptors';
import type { ErrorTexts } from '@/access/makeApiError';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { remoteJson } from '@/core/remote-config/remoteConfig';

/** Renders its children once service calls are set up for this locator's customer. */
export function ApiAccess({ locator, children }: { locator: ServiceLocator; children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  useLayoutEffect(() => {
    const ids = setApiInterceptors(locator, remoteJson('apiErrorMessages') as ErrorTexts | undefined);
    setIsReady(true);
    return () => ejectApiInterceptors(...ids);
  }, [locator]);
  return isReady && children;
}
