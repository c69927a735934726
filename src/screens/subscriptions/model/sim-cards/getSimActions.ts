import type { TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { AppNavigationProp } from '@/framework/navigation/types';
import type { DeviceSimCard } from './types';

export interface SimAction {
  key: string;
  text: TextKey;
  icon: UIIconName;
  /** Undefined when a phone number that the action needs is unknown. */
  onPress?: () => void;
}

/** What the customer can do with a card. While it is being blocked or opened, neither is offered. */
export function getSimActions(
  sim: DeviceSimCard | undefined,
  msisdn: string,
  navigation: Pick<AppNavigationProp, 'navigate' | 'popTo'>,
): SimAction[] {
  if (!sim) return [];
  const { type, barringStatus } = sim;
  const simMsisdn = sim.msisdn || undefined;
  // A card without a number of its own has the subscription's number only if it is the main card.
  const isKnown = Boolean(simMsisdn || (type === 'MAIN' && msisdn));
  const forSim = (open: (number: string) => void) => (simMsisdn ? () => open(simMsisdn) : undefined);

  const actions: (SimAction | false | undefined)[] = [
    {
      key: 'replace',
      text: 'sim_replace_title',
      icon: 'RecycleIcon',
      onPress: isKnown
        ? () => navigation.navigate('ChooseSimCardTypeReplace', { msisdn, simMsisdn })
        : undefined,
    },
    barringStatus?.status === 'OPEN' && {
      key: 'block',
      text: 'sim_block_title',
      icon: 'LockOutlineClosedIcon',
      onPress: forSim((number) =>
        navigation.navigate('BlockSimCardScreen', { simMsisdn: number, codeInit: '' }),
      ),
    },
    barringStatus?.status === 'BARRED' && {
      key: 'unblock',
      text: 'sim_blocked_resolve_unblock',
      icon: 'LockOutlineOpenIcon',
      onPress: isKnown
        ? () => navigation.navigate('BlockedSimCardOptions', { msisdn, simMsisdn })
        : undefined,
    },
    {
      key: 'activate',
      text: 'sim_activate_title',
      icon: 'SimIcon',
      onPress: msisdn
        ? forSim((number) =>
            navigation.navigate('ActivateSimCardScreen', { msisdn, simMsisdn: number, codeInit: '' }),
          )
        : undefined,
    },
    type !== 'MAIN' &&
      !!sim.inventoryProductId && {
        key: 'cancel',
        text: 'device_overview_manage_sims_cancel',
        icon: 'TrashcanOpenIcon',
        onPress: forSim((number) =>
          navigation.navigate('CancelSimScreen', {
            msisdn: number,
            inventoryProductId: sim.inventoryProductId,
          }),
        ),
      },
    type === 'TWIN' && {
      key: 'twinSettings',
      text: 'device_overview_manage_sims_twin_settings',
      icon: 'SettingsIcon',
      onPress: forSim((number) => navigation.navigate('ChangeTwinSettingsScreen', { simMsisdn: number })),
    },
    !!type &&
      type !== 'MAIN' && {
        key: 'changeName',
        text: 'device_overview_manage_sims_change_name',
        icon: 'EditIcon',
        onPress: forSim((number) => navigation.navigate('ChangeSimNameScreen', { simMsisdn: number })),
      },
    {
      key: 'shortcut_order_sim',
      text: 'SimCardOverviewScreen:order_sim',
      icon: 'PlusIcon',
      onPress: () => navigation.navigate('SimCardOfferScreen', { msisdn }),
    },
    {
      key: 'all_sims',
      text: 'SimCardOverviewScreen:view_all_sim_cards',
      icon: 'SimIcon',
      onPress: () => navigation.popTo('AllSimsOverviewScreen', { msisdn }),
    },
  ];
  return actions.filter((action) => !!action);
}
