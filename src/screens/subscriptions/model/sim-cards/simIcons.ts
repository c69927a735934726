import type { HandsetsV1SimCardType, MobileSelfServiceV1SimCardSimCardType } from '@/api-client/value-sets';
import type { ProductIconName } from '@/design-system/product-icons';
import type { DeviceSimCard, SubscriptionSimCard } from './types';

type SimType = HandsetsV1SimCardType | MobileSelfServiceV1SimCardSimCardType;

const main = { active: 'FallbackSIMIcon', inactive: 'FallbackSIMInactiveIcon' } as const;
const data = { active: 'DataSIMIcon', inactive: 'FallbackSIMInactiveIcon' } as const;
const twin = { active: 'DuviravaSIMIcon', inactive: 'DuviravaSIMDisabledIcon' } as const;
const icons = { MAIN: main, MAIN_SIM: main, DATACARD1: data, DATA_SIM: data, TWIN: twin, TWIN_SIM: twin };

/** Inactive cards are blocked or disabled. */
export function getSimIconName(
  type: SimType = 'MAIN',
  { isInactive = false, isESim = false } = {},
): ProductIconName {
  // Services may send types that are newer than this app.
  const icon = Object.hasOwn(icons, type) ? icons[type] : undefined;
  if (!icon) return 'FallbackSIMIcon';
  if (isInactive) return icon.inactive;
  return isESim && icon === main ? 'ESIMIcon' : icon.active;
}

/** The picture of a card in lists and on its own screen. */
export function getSimCardImage(
  isPrepaid?: boolean,
  subscriptionSim?: SubscriptionSimCard,
  deviceSim?: DeviceSimCard,
): ProductIconName {
  const sim = subscriptionSim ?? deviceSim;
  const isEsim = subscriptionSim ? subscriptionSim.esimDetails?.isEsim : deviceSim?.isEsim;
  const type = subscriptionSim ? subscriptionSim.simCardType : deviceSim?.type;
  const isBarred = sim?.barringStatus?.barred;

  if (isPrepaid) return 'PrepaidSIMIcon';
  if (isEsim) return 'ESIMIcon';
  if (type === 'DATACARD1' || type === 'TWIN') return getSimIconName(type, { isInactive: isBarred });
  if (type !== 'MAIN') return 'ESIMIcon';
  if (isBarred) return 'FallbackSIMInactiveIcon';
  if (sim?.network === '3G') return 'All3GSIMIcon';
  return sim?.network === '4G' ? 'All4GSIMIcon' : 'ESIMIcon';
}
