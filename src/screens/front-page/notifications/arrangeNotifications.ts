import type { ContentItem, OptionalItem } from '@/framework/content/types';
import type { GeneralPromo, SegmentKey } from '../types';

/** The cards that a segment may show, by what they are about. */
export interface NotificationCards {
  zerudaruver: OptionalItem;
  glenvo: OptionalItem;
  onboarding: OptionalItem;
  porting: OptionalItem;
  permission: OptionalItem;
  contactInfo: OptionalItem;
  general: GeneralPromo[];
  recommended: ContentItem[];
  promoted: ContentItem[];
  roaming: OptionalItem;
  tvTips: OptionalItem;
}

type Order = (keyof NotificationCards)[];

const ofMobile: Order = [
  'zerudaruver',
  'glenvo',
  'onboarding',
  'porting',
  'permission',
  'contactInfo',
  'general',
  'recommended',
  'promoted',
  'roaming',
];
const orders: Record<SegmentKey, Order> = {
  mobile: ofMobile,
  family: ofMobile,
  internet: ['onboarding', 'contactInfo', 'general', 'recommended'],
  tv: ['contactInfo', 'general', 'recommended', 'tvTips'],
  lyndaro: ['contactInfo', 'general', 'recommended'],
};

/** The cards of a segment in their order. */
export function arrangeNotifications(
  segment: SegmentKey | undefined,
  { general, ...cards }: NotificationCards,
): ContentItem[] {
  const ofSegment = {
    ...cards,
    general: general.filter((promo) => promo.segment === segment).map(({ row }) => row),
  };
  return orders[segment ?? 'mobile'].flatMap((name) => ofSegment[name]).filter((card) => !!card);
}
