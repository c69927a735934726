import type { UIIconName } from '@/design-system/icons';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeCard } from '../../content/commonItems';
import { makeScreenStack } from '../../content/makeScreenStack';
import type { ContentItem, OptionalItem } from '../../content/types';
import type { CardAction } from './CardAction';

interface PromoCard {
  title: string;
  description: string;
  actionProps: CardAction;
  productIcon?: ProductIconName;
  uIIcon?: UIIconName;
  productIconUri?: string;
  key?: string;
  onPress?: () => void;
  onDismiss?: () => void;
}

const buttonOf = (key: string, { label, action }: CardAction): ContentItem => ({
  type: 'filledButtonBlock',
  key: `${key}_buttons`,
  props: { variant: 'left', primaryTitle: label, primaryOnPress: action, primaryDisabled: !action },
});

function iconRow(key: string, card: PromoCard): OptionalItem {
  const { title, description, productIcon, productIconUri, uIIcon } = card;
  if (productIcon) {
    return {
      type: 'productIconRightTitleDescription',
      key,
      props: { title, description, productIcon, productIconUri },
    };
  }
  if (!uIIcon) return undefined;
  return {
    type: 'circleIcon',
    key,
    props: { title, tagline: description, icon: uIIcon, variant: 'right', isInteractive: false },
  };
}

export function makePromoCard(card: PromoCard) {
  const { key = `promoCard_${card.title}`, onPress, onDismiss } = card;
  return makeScreenStack(
    [
      {
        // Where the card does the same as its button, the button is what is announced.
        accessibilityRole: onPress && onPress === card.actionProps.action ? 'none' : undefined,
        blocks: [iconRow(`${key}_row_1`, card), buttonOf(key, card.actionProps)],
      },
    ],
    key,
    { onPress, onDismiss, shadow: 'S' },
  );
}

interface PromoCardWithoutIcon {
  title: string;
  description: string;
  action: CardAction;
  key?: string;
  onPress?: () => void;
  onDismiss?: () => void;
}

export const makePromoCardWithoutIcon = ({
  title,
  description,
  action,
  key = `promoCard_${title}`,
  onPress,
  onDismiss,
}: PromoCardWithoutIcon) =>
  makeCard({ key, onPress, onDismiss }, [
    { type: 'titleDescription', key: `${key}_row_1`, props: { title, description, isInteractive: false } },
    buttonOf(key, action),
  ]);
