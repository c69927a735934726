import { getAllProducts, getGetAllProductsQueryKey } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { createProducts } from '@/screens/add-on-services/model/createProducts';

/** A gift that a subscription can have. */
export interface BirthdayOffer {
  msisdn: string;
  name?: string;
  familyId: number;
  productId: number;
  productName: string;
}

type Subscription = Pick<MobileSubscription, 'msisdn' | 'name'>;

async function readOffers({ msisdn, name }: Subscription, productIds: readonly string[]) {
  const products = await getAllProducts(getPrefixForMsisdn(msisdn));
  return createProducts(products, msisdn, (families) =>
    families
      .flatMap(({ data }) => data)
      .filter(({ isInventory, productId }) => !isInventory && productIds.includes(String(productId)))
      .map(
        ({ familyID: familyId, productId, name: productName }): BirthdayOffer => ({
          msisdn,
          name,
          familyId,
          productId,
          productName,
        }),
      ),
  );
}

/** Finds these products among the offers of all subscriptions. If one can't be read, `data` still has the others. */
export function useGetSubscriptionsWithProductsOffer(
  productIds: readonly string[],
  subscriptions: readonly Subscription[] = [],
) {
  const reads = useReads(
    subscriptions.map((subscription) => ({
      queryKey: [...getGetAllProductsQueryKey(getPrefixForMsisdn(subscription.msisdn)), 'birthdayGift'],
      queryFn: () => readOffers(subscription, productIds),
    })),
  );
  return { reads, data: reads.flatMap(({ data = [] }) => data) };
}
