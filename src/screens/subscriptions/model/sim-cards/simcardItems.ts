import type {
  MobileSubscription,
  SubscriptionSimCard,
} from '@/api-client/services/mobile-subscription/types';
import type { ESimProfileStatus } from '@/api-client/value-sets';
import { getSimName } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeCard } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeEsimStatusInfo } from './esimStatus';
import { getSimCardImage } from './simIcons';

export interface SimcardItem {
  simType?: ProductIconName;
  title: string;
  /** The device that the card sits in. */
  subtitle?: string;
  /** The card's own number. */
  msisdn: string;
  iccid?: string;
  imsi?: string;
  isBarred: boolean;
  esimInfoStatus?: ESimProfileStatus;
  network?: string;
  /** Shows the phone number before the device's name. */
  switchInfoOrder?: boolean;
  key?: string;
  onPress?: () => void;
}

/** How a card is shown wherever SIM cards are listed. */
export function describeSimcard(sim: SubscriptionSimCard, isPrepaid?: boolean): SimcardItem {
  const { vendor, model } = sim.mobileDeviceInformation ?? {};
  return {
    simType: getSimCardImage(isPrepaid, sim),
    title: sim.personalName || getSimName(sim.simCardType) || getString('generic_sim_card'),
    subtitle: vendor && model ? `${vendor} ${model}` : undefined,
    msisdn: sim.msisdn ?? '',
    iccid: sim.iccId,
    imsi: sim.imsi,
    isBarred: sim.barringStatus?.barred ?? false,
    esimInfoStatus: sim.esimDetails?.status,
    network: sim.network,
  };
}

/** The main card comes first. */
export const sortSimcards = ({ simcards = [] }: Pick<MobileSubscription, 'simcards'>) => [
  ...simcards.filter(({ simCardType }) => simCardType === 'MAIN'),
  ...simcards.filter(({ simCardType }) => simCardType !== 'MAIN'),
];

const makeKey = ({ key, title, msisdn, imsi, iccid }: SimcardItem) =>
  key ?? [title, msisdn, imsi, iccid].map((part) => part ?? 'unknown').join('_');

const makeTag = (key: string, label: string, status: 'warning' | 'critical'): ContentItem => ({
  type: 'statusTag',
  key,
  props: { size: 'S', label, showIcon: true, status },
});

/** What keeps the card from working. */
function makeConditionTag({ isBarred, esimInfoStatus }: SimcardItem): OptionalItem {
  if (isBarred) return makeTag('unblock', getString('sim_blocked_status_title'), 'critical');
  const info = makeEsimStatusInfo(esimInfoStatus);
  return info && makeTag('needs_activation', info.title, info.status);
}

const makeSimCard = (item: SimcardItem, blocks: OptionalItem[]) =>
  makeCard({ key: makeKey(item), onPress: item.onPress, fillContainer: true }, [
    ...blocks,
    makeConditionTag(item),
  ]);

export function makeSimcardCarouselItem(item: SimcardItem) {
  const { simType = 'FallbackSIMIcon', title, subtitle, msisdn, network, switchInfoOrder } = item;
  const lines = switchInfoOrder ? [formatMsisdn(msisdn), subtitle] : [subtitle, formatMsisdn(msisdn)];
  return makeSimCard(item, [
    {
      type: 'productIconVertical',
      key: `${makeKey(item)}_icon`,
      props: { productIcon: simType, title, tagline: lines.filter((line) => !!line) as string[] },
    },
    network === '2G' && makeTag('2', getString('network_type_sim__format', { networkType: '2G' }), 'warning'),
  ]);
}

export function makeSimcardRow(item: SimcardItem) {
  const { simType = 'FallbackSIMIcon', title, subtitle } = item;
  return makeSimCard(item, [
    {
      type: 'productIcon',
      key: `${makeKey(item)}_icon`,
      props: { productIcon: simType, title, tagline: subtitle, isInteractive: true },
    },
  ]);
}
