import { useState } from 'react';
import type { MobileProduct, MobileProducts } from '@/api-client/services/mobile-product/types';
import { getString } from '@/core/texts/getString';
import type { OptionalItem } from '@/framework/content/types';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { findAddOn, findCancellable } from '@/screens/add-on-services/model/findAddOn';
import { listServices, makeServiceCard } from './makeServiceCards';
import type { SubscriptionOverview } from './useSubscriptionOverviewScreenDatasource';

const servicesAtFirst = 2;

/**
 * The instance that the details page can cancel. Without it, the page of a service that can be ordered again only
 * offers the order.
 */
function findToCancel(service: MobileProduct & { familyId: number }, products: MobileProducts = {}) {
  const canBeOrdered = findAddOn(products, service)?.isOrderable;
  return canBeOrdered && service.isCancellable ? findCancellable(service)?.inventoryProductId : undefined;
}

/** The first services, and the others on demand. */
export function useServices({ msisdn, products }: SubscriptionOverview): OptionalItem[] {
  const navigation = useAppNavigation();
  const [isExpanded, setIsExpanded] = useState(false);
  const services = listServices(products.data ?? {});
  const shown = isExpanded ? services : services.slice(0, servicesAtFirst);
  const value = services.length - shown.length;
  return [
    ...shown.map((service) =>
      makeServiceCard(service, ({ productId, productName, familyId }) =>
        navigation.navigate('ServiceDetailScreen', {
          msisdn,
          productId,
          productName,
          familyId,
          inventoryId: findToCancel(service, products.data),
        }),
      ),
    ),
    services.length > servicesAtFirst && {
      type: 'accordion',
      key: 'services_show_more_accordion',
      props: {
        title: isExpanded
          ? getString('generic_show_less')
          : getString('generic_show_value_more__format', { value }),
        collapsed: !isExpanded,
        onPress: () => setIsExpanded(!isExpanded),
      },
    },
    {
      type: 'canvasButtonFixed',
      key: 'add_more_services',
      props: {
        type: 'secondary',
        label: getString('overview_services_add_more'),
        onPress: () => navigation.navigate('ServicesShowMoreScreen', { msisdn, categoryToHide: 'SETTINGS' }),
      },
    },
  ];
}
