import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeCard } from '../../content/commonItems';
import type { CardAction } from './CardAction';

interface CarouselPromoCard {
  title: string;
  description: string;
  productIcon: ProductIconName | undefined;
  action: CardAction;
  productIconUri?: string;
  key?: string;
}

export const makeCarouselPromoCard = ({
  title,
  description,
  productIcon,
  action,
  productIconUri,
  key = `promoCard_${title}`,
}: CarouselPromoCard) =>
  makeCard(key, [
    {
      type: 'productIconRightTitleDescription',
      key: `${key}_row_1`,
      props: { title, description, productIcon, productIconUri },
    },
    {
      type: 'filledButtonBlock',
      key: `${key}_buttons`,
      props: { variant: 'right', primaryTitle: action.label, primaryOnPress: action.action },
    },
  ]);

/** Not marked as loading: the carousel or section that holds it is. */
export const makeLoadingCarouselPromoCard = (key = 'promoCard_loading') =>
  makeCarouselPromoCard({
    title: getString('generic_loading'),
    description: '',
    productIcon: 'FallbackVeltrumSpecificIcon',
    action: { label: '', action: () => {} },
    key,
  });
