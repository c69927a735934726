import { useQueryClient } from '@tanstack/react-query';
import { getGetAllProductsQueryKey, postProductOrder } from '@/api-client';
import type {
  InventoryOrder,
  MobileProduct,
  MobileProducts,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useObservable } from '@/core/useObservable';
import { wait } from '@/core/wait';
import { isActive } from '@/screens/add-on-services/model/findAddOn';
import { holdChange } from '@/screens/shared/holdChange';
import { sendNow } from '@/screens/shared/sendNow';
import { useSendingAmong } from '@/screens/shared/useIsSending';
import { useLastingValue } from '@/screens/shared/useLastingValue';
import { useTellFailure } from '@/screens/shared/useTellFailure';

/** Milliseconds that the service needs to activate a new level. */
const activationTime = 5000;

/** As the screens of extra services name it, which can change the level too. */
const servicesOf = (msisdn: string) => `services of ${msisdn}`;

/** An ordered level has its price from its order. Until the service lists that, it gets the price of the offer. */
function withOrder(product: MobileProduct, status: InventoryOrder['status']): MobileProduct {
  const offer = product.orderableInstances?.find(({ index }) => index === 1);
  return { ...product, orders: [{ prices: offer?.prices, ...product.orders?.[0], status }] };
}

/** Shows an ordered level as on its way until the service does. One that is being replaced can be ordered again. */
const replaceLevel =
  (productId: number, familyIds: readonly number[]) =>
  (answer: MobileProducts): MobileProducts => {
    const isLevels = ({ productFamilyId }: ProductFamily) => familyIds.includes(productFamilyId);
    const isOrdered = (product: MobileProduct) => product.productId === productId;
    const { inventory = [], offers = [] } = answer;
    // The offer goes first, as it has the price.
    const family = [...offers, ...inventory].find((one) => isLevels(one) && one.products?.some(isOrdered));
    const ordered = family?.products?.find(isOrdered);
    if (!family || !ordered || isActive(ordered)) return answer;
    const present = inventory.filter(isLevels).flatMap(({ products = [] }) => products);
    const products = [
      withOrder(ordered, 'NEW_OPEN'),
      ...present
        .filter((product) => !isOrdered(product))
        .map((product) => withOrder(product, 'REMOVE_CANCEL')),
    ];
    return {
      ...answer,
      offers: offers.map((one) =>
        one === family ? { ...one, products: one.products?.filter((product) => !isOrdered(product)) } : one,
      ),
      inventory: [...inventory.filter((one) => !isLevels(one)), { ...family, products }],
    };
  };

/** Changes the level of a number. After a refusal the current level is selected again, and a snack says why. */
export function useChangeLevel(numbers: readonly string[], familyIds: readonly number[]) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const { sending, findIsSending } = useSendingAmong(numbers.map(servicesOf));
  const chosenIds$ = useLastingValue<Partial<Record<string, number>>>('levels of network protection');
  const chosenIds = useObservable(chosenIds$) ?? {};

  const choose = (msisdn: string, productId: number | undefined) =>
    chosenIds$.set({ ...chosenIds$.get(), [msisdn]: productId });
  const order = async (msisdn: string, productId: number) => {
    const isSending$ = findIsSending(servicesOf(msisdn));
    if (isSending$.get()) return;
    isSending$.set(true);
    choose(msisdn, productId);
    const endUserId = getPrefixForMsisdn(msisdn);
    const outcome = await sendNow(client, servicesOf(msisdn), ['mobile-product'], {
      send: () => postProductOrder(endUserId, { addProductIds: String(productId) }),
      followUp: () =>
        holdChange(client, getGetAllProductsQueryKey(endUserId), replaceLevel(productId, familyIds)),
    });
    if (outcome.status === 'failed') tellFailure([outcome.title, outcome.description]);
    choose(msisdn, undefined);
    if (outcome.status === 'done') await wait(activationTime);
    isSending$.set(false);
  };
  return {
    findChoice: (msisdn: string) => ({
      chosenId: chosenIds[msisdn],
      isOrdering: sending.includes(servicesOf(msisdn)),
    }),
    onOrder: (msisdn: string, productId: number) => void order(msisdn, productId),
  };
}
