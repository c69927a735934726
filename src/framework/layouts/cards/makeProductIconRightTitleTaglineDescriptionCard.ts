import { ordinaryPricePerMonth, pricePerMonth } from '@/core/format/pricePerMonth';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeCard, makeText } from '../../content/commonItems';
import type { OptionalItem } from '../../content/types';
import type { CardAction } from './CardAction';

function priceBlock(ordinaryPrice?: number, discountedPrice?: number): OptionalItem {
  if (ordinaryPrice === undefined) return undefined;
  if (discountedPrice === undefined) {
    const details = pricePerMonth(ordinaryPrice);
    return { type: 'detailsText', key: 'price_row', props: { details } };
  }
  return {
    type: 'detailsSupportText',
    key: 'price_row',
    props: {
      details: pricePerMonth(discountedPrice),
      support: ordinaryPricePerMonth(ordinaryPrice),
    },
  };
}

interface ProductCard {
  tagline?: string;
  productIcon?: ProductIconName;
  description?: string;
  key?: string;
  ordinaryPrice?: number;
  discountedPrice?: number;
  buttonAction?: CardAction;
}

export const makeProductIconRightTitleTaglineDescriptionCard = (
  title: string,
  {
    tagline = '',
    productIcon,
    description,
    key = `productIconRightTitleTalineDescription_${title}`,
    ordinaryPrice,
    discountedPrice,
    buttonAction,
  }: ProductCard = {},
) =>
  makeCard(key, [
    { type: 'productIconRightTitleTagline', key: `${key}_row_1`, props: { title, tagline, productIcon } },
    description && makeText(`${key}_row_2`, description),
    priceBlock(ordinaryPrice, discountedPrice),
    buttonAction && {
      type: 'filledButtonBlock',
      key: 'add_email_button',
      props: { variant: 'left', primaryTitle: buttonAction.label, primaryOnPress: buttonAction.action },
    },
  ]);
