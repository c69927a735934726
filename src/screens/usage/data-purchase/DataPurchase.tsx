import { useState } from 'react';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useCountryPickerScreenDelegate } from '../countries/countryPicker';
import { makeDataPurchaseContent } from './makeDataPurchaseContent';
import { useDataPurchaseScreenDataSource } from './useDataPurchaseScreenDataSource';

const NORWAY_ISO_COUNTRY_CODE = 'NO';

interface DataPurchaseProps extends ScreenProps<'DataPurchaseScreen'> {
  subscription: MobileSubscription;
}

export function DataPurchase({ params, navigation, subscription }: DataPurchaseProps) {
  const { serviceType = 'DATA_PURCHASE', countryIso = NORWAY_ISO_COUNTRY_CODE, selectedCountryName } = params;
  const { msisdn, roles, isCorporate = false } = subscription;
  const isAbroad = countryIso !== NORWAY_ISO_COUNTRY_CODE;
  const isOnlyUser = roles.length === 1 && roles[0] === 'USER';
  const [selectedIndex, setSelectedIndex] = useState(0);
  const { roamingStatus, refetch, ...products } = useDataPurchaseScreenDataSource({
    endUserId: getPrefixForMsisdn(msisdn),
    serviceType,
    countryAbroad: isAbroad ? countryIso : undefined,
    // Employees choose between private and business, others between invoice and prepayment.
    isPaidPrivately: selectedIndex === (isCorporate ? 0 : 1),
  });

  // A link may give any text, so the service's own name comes first, and none before the country is known.
  const countryName = roamingStatus && (roamingStatus.countryName ?? selectedCountryName);
  const goTo = (country: { countryIso?: string; selectedCountryName?: string }) =>
    navigation.popTo('DataPurchaseScreen', { msisdn, serviceType, ...country });
  useCountryPickerScreenDelegate((picked, name) => goTo({ countryIso: picked, selectedCountryName: name }));

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent(
        makeDataPurchaseContent({
          ...products,
          msisdn,
          isCorporate,
          isSpeedBoost: serviceType !== 'DATA_PURCHASE',
          payment: { selectedIndex, onChange: setSelectedIndex },
          country: isAbroad ? { countryIso, name: countryName, onClose: () => goTo({}) } : undefined,
          canBuyAbroad: !isAbroad && (isCorporate || !isOnlyUser),
          onRetry: refetch,
          onPickCountry: () => navigation.navigate('CountryPickerScreen', { msisdn }),
          openService: (service) => navigation.navigate('ServiceDetailScreen', service),
        }),
      )}
    />
  );
}
