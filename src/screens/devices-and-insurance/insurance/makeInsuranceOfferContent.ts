import type { AvailableInsurances } from '@/api-client/services/hardware-subscriptions/types';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import type { Reading } from '@/screens/shared/queryState';
import { makeDescriptionSection, makeFactsSection, makeHeroSection } from './insuranceCards';
import { getHardwareAvailableInsuranceDisplayPriceTexts } from './insurancePriceTexts';

export function makeInsuranceOfferContent(
  { data, error, refetch }: Reading<AvailableInsurances>,
  insuranceProductId: number,
  openLink: (address: string) => unknown,
) {
  if (!data) return makeScreenContent([{ data: makeMissingContent({ error, refetch }) }]);
  const offer = data.products?.find(({ productId }) => productId === insuranceProductId);
  const prices = getHardwareAvailableInsuranceDisplayPriceTexts(offer);
  const name: OptionalItem = offer?.publicName && {
    type: 'listStrongTextLeftRight',
    key: 'overview_name_price',
    props: {
      textLeft: offer.publicName,
      textRight: prices.price === undefined ? '' : pricePerMonth(prices.price),
    },
  };
  return makeScreenContent([
    makeHeroSection(offer?.categories),
    makeFactsSection([name], [prices.effectivePriceDisplayText, prices.ordinaryPerMonthDisplayText]),
    makeDescriptionSection(offer?.texts?.productDescription?.value, openLink),
  ]);
}
