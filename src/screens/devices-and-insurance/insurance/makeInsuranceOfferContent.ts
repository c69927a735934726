import type { AvailableInsurance } from '@/api-client/services/hardware-subscriptions/types';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';
import { makeDescriptionSection, makeFactsSection, makeHeroSection } from './insuranceCards';
import { getHardwareAvailableInsuranceDisplayPriceTexts } from './insurancePriceTexts';

export function makeInsuranceOfferContent(offer: AvailableInsurance, openLink: (address: string) => unknown) {
  const prices = getHardwareAvailableInsuranceDisplayPriceTexts(offer);
  const name: OptionalItem = offer.publicName && {
    type: 'listStrongTextLeftRight',
    key: 'overview_name_price',
    props: {
      textLeft: offer.publicName,
      textRight: prices.price === undefined ? '' : pricePerMonth(prices.price),
    },
  };
  return makeScreenContent([
    makeHeroSection(offer.categories),
    makeFactsSection([name], [prices.effectivePriceDisplayText, prices.ordinaryPerMonthDisplayText]),
    makeDescriptionSection(offer.texts?.productDescription?.value, openLink),
  ]);
}
