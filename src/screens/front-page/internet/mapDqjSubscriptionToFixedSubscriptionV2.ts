import type { FixedConsumerSubscription } from '@/api-client/services/fixed-consumer/types';
import type { FixedProduct } from '@/api-client/services/fixed-subscription-v2/types';
import type { FixedSubscriptionV2Type } from '@/api-client/value-sets';
import { getString } from '@/core/texts/getString';
import type { InternetSubscription } from '../types';

const types: Partial<Record<string, FixedSubscriptionV2Type>> = {
  FIBER: 'FIBER',
  FIXED_WIRELESS_ACCESS: 'FMBB',
};

const mapAccessTypeToFixedSubscriptionType = (accessType: string): FixedSubscriptionV2Type =>
  types[accessType] ?? 'UNKNOWN';

function mapAddonsProductToV2Product(product: { productOfferId?: number; name?: string }): FixedProduct {
  const id = String(product.productOfferId ?? '');
  return {
    id,
    productId: id,
    status: 'UNKNOWN',
    productType: 'UNKNOWN',
    names: { text: product.name ?? getString('generic_subscription') },
  };
}

/** Lets the cards show a subscription of the newer platform like one of the older. */
export function mapDqjSubscriptionToFixedSubscriptionV2(
  subscription: FixedConsumerSubscription,
): InternetSubscription {
  const { subscriptionIdentifier, subscriptionProduct, addonProducts, circuitId, address } = subscription;
  const { accessType, speed } = subscriptionProduct;
  return {
    id: String(subscriptionIdentifier.value),
    type: mapAccessTypeToFixedSubscriptionType(accessType),
    directoryNumber: circuitId === undefined ? undefined : String(circuitId),
    speed: speed && {
      up: speed.up,
      down: speed.down,
      unit: speed.unit === 'MBITS' ? 'mbps' : undefined,
    },
    mainProduct: mapAddonsProductToV2Product(subscriptionProduct),
    products: addonProducts?.map(mapAddonsProductToV2Product),
    address: {
      addressId: address?.farId,
      addressLine1: address?.street,
      postalCode: address?.postCode,
      postalArea: address?.postName,
      addressType: 'UNKNOWN',
    },
    isDqjSubscription: true,
  };
}
