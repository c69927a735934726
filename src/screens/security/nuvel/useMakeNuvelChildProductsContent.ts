import { useToggleVpn } from '@/access/vpn/useToggleVpn';
import { useVpnState } from '@/access/vpn/vpnState';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import { useNetworkState } from '@/core/networkState';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem, StackSlot } from '@/framework/content/types';
import { shownOnPage, useTellFailure } from '@/screens/shared/changing/useTellFailure';
import { makeVpnErrorCard } from '../model/makeVpnErrorCard';
import type { SecurityActions } from '../useActionDelegateSecurity';
import {
  makeDossmarSlot,
  makeLukamoSlot,
  makeNuvelWifiSlot,
  makeNuvelWifiSwitchSlot,
  makeZovoreruvavuroruvSlot,
} from './childProductSlots';
import type { NuvelPackage } from './useNuvelPackage';

/** The parts of the customer's package: as slots of one card, or each as a card of its own. */
export function useMakeNuvelChildProductsContent(
  {
    nuvel,
    children,
    monitoring,
    consent,
    creditAlerts,
  }: Pick<NuvelPackage, 'nuvel' | 'children' | 'monitoring' | 'consent' | 'creditAlerts'>,
  actions: SecurityActions,
  { hidesStatusBesideSwitch = false } = {},
): { slots: StackSlot[]; cards: StackItem[] } {
  const service = useVpnService();
  const isInstalled = useIsVpnInstalled(service);
  const state = useVpnState(service);
  const network = useNetworkState();
  const tellFailure = useTellFailure();
  const toggle = useToggleVpn(({ title, description }) => tellFailure([title, description], shownOnPage));

  const { lukamo, dossmar, vpn, zorurir } = children;
  const vpnOnPhone = { state, isInstalled, hidesStatus: hidesStatusBesideSwitch };
  const lukamoSlot = makeLukamoSlot(lukamo?.publicName, monitoring, actions);
  const dossmarSlot = makeDossmarSlot(dossmar?.publicName, { consent, creditAlerts }, actions);
  const vpnSlot = makeNuvelWifiSlot(vpn?.publicName, vpnOnPhone, actions);
  const switchSlot = makeNuvelWifiSwitchSlot(toggle, network);
  const zorurirSlot = makeZovoreruvavuroruvSlot(zorurir?.publicName, () => {
    if (nuvel) actions.openZorurirScreen(nuvel.productOfferId);
  });

  const parts = [
    { key: 'id_guard_card', isHeld: !!lukamo, slot: lukamoSlot },
    { key: 'dossmar_card', isHeld: !!dossmar, slot: dossmarSlot },
    {
      key: 'vpn_card',
      isHeld: !!vpn,
      slot: vpnSlot,
      more: isInstalled ? [switchSlot] : [],
      failure: makeVpnErrorCard(toggle, actions.openVpnDevices),
    },
    { key: 'zovoreruvavuroruv_card', isHeld: !!zorurir, slot: zorurirSlot },
  ].filter(({ isHeld }) => isHeld);
  return {
    slots: parts.map(({ slot }) => slot),
    cards: parts.flatMap(({ key, slot, more = [], failure }) => [
      makeScreenStack([slot, ...more], key),
      ...(failure ? [failure] : []),
    ]),
  };
}
