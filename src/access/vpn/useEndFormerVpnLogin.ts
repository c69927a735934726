import { useEffect } from 'react';
import { captureException } from '@/core/captureException';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import type { VpnService } from '@/core/locator/VpnService';
import { sha256Hex } from '@/platform/hash';
import { keyValueStore } from '@/platform/keyValueStore';

const ownerKey = 'vpnLoginOwner';

async function endFormerLogin(service: VpnService, customer: string): Promise<void> {
  const owner = sha256Hex(customer);
  const former = await keyValueStore.getItem(ownerKey);
  if (former === owner) return;
  // If the logout fails, the former owner stays stored, so that the next start tries again.
  if (former && service.isLoggedIn() && !(await service.logout())) return;
  await keyValueStore.setItem(ownerKey, owner);
}

/** When the app's login has expired, the login at the VPN provider stays. It ends when someone else logs in. */
export function useEndFormerVpnLogin(customer: string | undefined): void {
  const service = useVpnService();
  useEffect(() => {
    if (customer) endFormerLogin(service, customer).catch(captureException);
  }, [service, customer]);
}
