import { useGetAllProducts } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { refetchOnce } from '@/screens/shared/reading/queryState';
import { useRefreshOnFocus } from '@/screens/shared/reading/useRefreshOnFocus';
import { makeServicesContent } from './makeServicesContent';

/** The services of a subscription, or its settings. */
export function ServicesShowMoreScreen({ params, navigation }: ScreenProps<'ServicesShowMoreScreen'>) {
  const { msisdn, ...filter } = params;
  const products = useGetAllProducts(getPrefixForMsisdn(msisdn));
  useRefreshOnFocus(() => refetchOnce(products));

  const areSettings = filter.categoryToShow === 'SETTINGS';
  useTitle(areSettings ? getString('subscription_settings') : undefined);

  const services = makeServicesContent(products.data ?? {}, filter, {
    msisdn,
    onOpen: (service) => navigation.navigate('ServiceDetailScreen', service),
    onCancel: (service) => navigation.navigate('CancelServiceScreen', service),
  });
  return (
    <Screen
      layout="default"
      refreshHandlers={[products.refetch]}
      content={makeScreenContent(
        services.length
          ? services
          : [
              {
                data: makeMissingContent(products, {
                  none: (say) => makeText('no_services', say('subscription_overview_no_services')),
                }),
              },
            ],
      )}
    />
  );
}
