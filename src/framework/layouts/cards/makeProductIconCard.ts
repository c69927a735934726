import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeCard } from '../../content/commonItems';
import type { PropsOf } from '../../content/types';

interface ProductIconCard {
  productIcon?: ProductIconName;
  productIconUri?: string;
  tagline?: string;
  key?: string;
  onPress?: () => void;
  callToAction?: PropsOf<'callToAction'>;
  /** A price, with what is to say of it. */
  details?: string;
  support?: string;
  /** Shows "On" or "Off". */
  settingState?: boolean;
  badge?: PropsOf<'badge'>;
  status?: PropsOf<'productIcon'>['status'];
}

/** A product with its price, a way into it, or whether it is on. */
export function makeProductIconCard(title: string, card: ProductIconCard = {}) {
  const { productIcon, productIconUri, tagline, onPress, callToAction, details, support } = card;
  const { key = `productIcon_${title}`, settingState, badge, status } = card;
  const hasSetting = settingState !== undefined;
  // Where a call to action shows, the card itself can't be pressed.
  const shownAction = hasSetting ? undefined : callToAction;
  const isInteractive = hasSetting || (!callToAction && Boolean(onPress));
  return makeCard({ key, onPress: shownAction ? undefined : onPress }, [
    badge && { type: 'badge', key: `${key}_badge`, props: badge },
    {
      type: 'productIcon',
      key: `${key}_row_1`,
      props: { title, tagline, productIcon, productIconUri, status, isInteractive },
    },
    details && { type: 'details', key: 'price_text', props: { details, support, alignment: 'productIcon' } },
    shownAction && {
      type: 'callToAction',
      key: `${key}_cta`,
      props: { ...shownAction, icon: 'ChevronRightIcon' },
    },
    hasSetting && {
      type: 'details',
      key: `${key}_setting_state`,
      props: {
        alignment: 'productIcon',
        state: settingState ? 'success' : 'info',
        hideIcon: !settingState,
        details: getString(settingState ? 'generic_on' : 'generic_off'),
      },
    },
  ]);
}

export const makeLoadingProductIconCard = (key: string) =>
  makeCard({ key, isLoading: true }, [
    {
      type: 'productIcon',
      key: `${key}_row_1`,
      props: {
        title: getString('generic_loading'),
        tagline: '',
        productIcon: 'FallbackVeltrumSpecificIcon',
        isInteractive: false,
      },
    },
    { type: 'details', key: 'price_text', props: { details: '', alignment: 'productIcon' } },
  ]);
