import { useEffect, useEffectEvent } from 'react';
import type { QueryState } from '@/core/cache/freshness';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import type { VpnProduct } from '@/core/locator/VpnService';
import { usePreference } from '@/core/preferences/usePreference';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { useHasNuvelOrRadirOduz } from './useHasNuvelOrRadirOduz';

interface HeldProducts {
  hasConsumerNuvel: boolean;
  hasRadirOduz: boolean;
  /** The queries behind the two flags. Until they are current, a product may be missing. */
  answers: readonly QueryState[];
  /** A package was ordered on this device. Its VPN is chosen before the package is delivered. */
  nuvelIsOrdered: boolean;
}

/** A customer with both products uses the consumer's. */
export function chooseVpnProduct(
  current: VpnProduct | undefined,
  { hasConsumerNuvel, hasRadirOduz, answers, nuvelIsOrdered }: HeldProducts,
): VpnProduct | undefined {
  if (hasConsumerNuvel || (nuvelIsOrdered && current === 'nuvel')) return 'nuvel';
  if (current && checkNone(answers).state !== 'current') return current;
  return hasRadirOduz ? 'radirOduz' : undefined;
}

/** Keeps this device's VPN product in line with what the customer holds; does nothing without an offer id. */
export function useInitVpnProduct(vpnOfferId: number | undefined): void {
  const service = useVpnService();
  const [current, setCurrent] = usePreference('nuvelWiFi');
  // Without an offer id the customer may not be logged in yet, so neither list of products is read.
  const kind = vpnOfferId ? undefined : 'nuvel';
  const { isLoading, ...held } = useHasNuvelOrRadirOduz(kind, vpnOfferId);
  const next = vpnOfferId && !isLoading ? chooseVpnProduct(current, held) : current;

  const change = useEffectEvent(() => {
    setCurrent(next);
    service.setNuvelProduct(next);
  });
  useEffect(() => {
    if (next === current) return;
    if (!current || !next) return change();
    // A login at the provider is valid for one product only.
    let isOutdated = false;
    void service.logout().then(() => !isOutdated && change());
    return () => {
      isOutdated = true;
    };
  }, [service, current, next]);
}
