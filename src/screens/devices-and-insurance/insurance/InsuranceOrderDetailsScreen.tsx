import { useFindAvailableInsuranceProducts } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeInsuranceOfferContent } from './makeInsuranceOfferContent';

/** An insurance that the device can have instead. */
export function InsuranceOrderDetailsScreen({
  params: { imei, insuranceProductId },
  navigation,
}: ScreenProps<'InsuranceOrderDetailsScreen'>) {
  const offers = useFindAvailableInsuranceProducts(imei);
  const openLink = useLinkOpener();
  return (
    <Screen
      layout="default"
      refreshHandlers={[offers.refetch]}
      content={makeInsuranceOfferContent(offers, insuranceProductId, openLink)}
      stickyFooter={{
        type: 'canvasButtonFixed',
        key: 'continue',
        props: {
          type: 'primary',
          label: getString('generic_continue'),
          disabled: !imei,
          onPress: () =>
            navigation.navigate('InsuranceOrderScreen', { imei, insuranceId: insuranceProductId }),
        },
      }}
    />
  );
}
