import { useFindAvailableInsuranceProducts } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeInsuranceOfferContent } from './makeInsuranceOfferContent';

/** An insurance that the device can have instead. */
export function InsuranceOrderDetailsScreen({
  params: { imei, insuranceProductId },
  navigation,
}: ScreenProps<'InsuranceOrderDetailsScreen'>) {
  const offers = useFindAvailableInsuranceProducts(imei);
  const offer = offers.data?.products?.find(({ productId }) => productId === insuranceProductId);
  // The device may have got this insurance since, or another one.
  const isGone = !offer && !!checkNone(offers).say;
  const openLink = useLinkOpener();
  return (
    <Screen
      layout="default"
      refreshHandlers={[offers.refetch]}
      content={
        offer
          ? makeInsuranceOfferContent(offer, openLink)
          : makeScreenContent([{ data: makeMissingContent(offers, { spinnerSize: 'large' }) }])
      }
      stickyFooter={{
        type: 'canvasButtonFixed',
        key: 'continue',
        props: {
          type: 'primary',
          label: getString('generic_continue'),
          disabled: !imei || isGone,
          onPress: () =>
            navigation.navigate('InsuranceOrderScreen', { imei, insuranceId: insuranceProductId }),
        },
      }}
    />
  );
}
