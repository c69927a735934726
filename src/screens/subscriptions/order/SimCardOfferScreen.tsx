import { useMobileproductv2getOffers } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeSimOffersContent } from './makeSimOffersContent';

export function SimCardOfferScreen({ params: { msisdn }, navigation }: ScreenProps<'SimCardOfferScreen'>) {
  const offers = useMobileproductv2getOffers(getPrefixForMsisdn(msisdn));
  return (
    <Screen
      layout="default"
      refreshHandlers={[offers.refetch]}
      content={makeSimOffersContent(offers, (productId, newSimType) =>
        navigation.navigate('ChooseSimCardTypeOrderScreen', { msisdn, productId, newSimType }),
      )}
    />
  );
}
