import type { MobileProduct, ProductFamily } from '@/api-client/services/mobile-product/types';
import { bySortOrder } from '@/core/arrays';
import { getSimName } from '@/core/format/names';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem } from '@/framework/content/types';
import {
  makeLoadingProductIconCard,
  makeProductIconCard,
} from '@/framework/layouts/cards/makeProductIconCard';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { getSimIconName } from '../model/sim-cards/simIcons';
import type { DeviceSimCard } from '../model/sim-cards/types';
import { getSimTypeFromClassificaitons } from './getSimTypeFromClassificaitons';

export type DeviceSimType = NonNullable<DeviceSimCard['type']>;

export const getProductSimType = (product?: Pick<MobileProduct, 'classifications'>): DeviceSimType =>
  getSimTypeFromClassificaitons(product?.classifications?.map(({ name = '' }) => name) ?? []);

interface Offers {
  data?: ProductFamily[];
  isLoading: boolean;
  error: unknown;
  onRetry: () => void;
  onChoose: (productId: number, type: DeviceSimType) => void;
}

function makeCards({ data = [], isLoading, error, onRetry, onChoose }: Offers): ContentItem[] {
  const products = data
    .filter(({ category }) => category === 'SIM_CARDS')
    .flatMap((family) => family.products ?? [])
    .sort(bySortOrder);
  if (!products.length) {
    if (isLoading)
      return ['loading_sim_offer_twin', 'loading_sim_offer_data'].map(makeLoadingProductIconCard);
    if (error) return [makeReadErrorCard(error, onRetry, { key: 'offers_error' })];
    const props = {
      state: 'info',
      title: getString('sim_order_no_offer_available_title'),
      description: getString('sim_order_no_offer_available_subtitle'),
    } as const;
    return [makeCard('no_offers_stack', [{ type: 'feedback', key: 'no_offers', props }])];
  }
  return products.map((product) => {
    const type = getProductSimType(product);
    return makeProductIconCard(getSimName(type) ?? '', {
      productIcon: getSimIconName(type),
      tagline: lookupText(product.texts, 'ONE_LINE_DESCRIPTION'),
      key: `key_${product.productId}`,
      onPress: () => onChoose(product.productId, type),
    });
  });
}

/** The SIM cards that a subscription can get. */
export const makeSimOffersContent = (offers: Offers) => makeScreenContent([{ data: makeCards(offers) }]);
