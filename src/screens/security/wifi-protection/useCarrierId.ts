import { useEffect, useState } from 'react';
import { captureException } from '@/core/captureException';
import type { VpnService } from '@/core/locator/VpnService';

/** The operator's id at the VPN provider. */
export function useCarrierId(service: VpnService): string | undefined {
  const [carrierId, setCarrierId] = useState<string>();
  useEffect(() => {
    service.getCarrierId().then((id) => setCarrierId(id ?? undefined), captureException);
  }, [service]);
  return carrierId;
}
