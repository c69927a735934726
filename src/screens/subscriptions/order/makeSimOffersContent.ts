import type { MobileProduct, ProductFamily } from '@/api-client/services/mobile-product/types';
import { bySortOrder } from '@/core/arrays';
import type { QueryState } from '@/core/cache/freshness';
import { getSimName } from '@/core/format/names';
import { lookupText } from '@/core/prices';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import {
  makeLoadingProductIconCard,
  makeProductIconCard,
} from '@/framework/layouts/cards/makeProductIconCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { getSimIconName } from '../model/sim-cards/simIcons';
import type { DeviceSimCard } from '../model/sim-cards/types';
import { getSimTypeFromClassificaitons } from './getSimTypeFromClassificaitons';

export type DeviceSimType = NonNullable<DeviceSimCard['type']>;

export const getProductSimType = (product?: Pick<MobileProduct, 'classifications'>): DeviceSimType =>
  getSimTypeFromClassificaitons(product?.classifications?.map(({ name = '' }) => name) ?? []);

type Offers = QueryState & { data: ProductFamily[] | undefined };
type OnChoose = (productId: number, type: DeviceSimType) => void;

function makeCards(offers: Offers, onChoose: OnChoose): ContentItem[] {
  const products = (offers.data ?? [])
    .filter(({ category }) => category === 'SIM_CARDS')
    .flatMap((family) => family.products ?? [])
    .sort(bySortOrder);
  if (!products.length)
    return makeMissingContent(offers, {
      loading: ['loading_sim_offer_twin', 'loading_sim_offer_data'].map(makeLoadingProductIconCard),
      none: (say) =>
        makeFeedbackCard(
          say('sim_order_no_offer_available_title'),
          say('sim_order_no_offer_available_subtitle'),
          'info',
        ),
    });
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

export const makeSimOffersContent = (offers: Offers, onChoose: OnChoose) =>
  makeScreenContent([{ data: makeCards(offers, onChoose) }]);
