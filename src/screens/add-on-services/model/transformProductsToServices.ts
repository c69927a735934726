import type {
  InventoryOrder,
  MobileProduct,
  MobileProducts,
  OrderableInstance,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import type { TextEntry } from '@/api-client/shared-types';
import { lookupText } from '@/core/prices';
import type { Service, ServiceFamily, ServiceStatus } from './Service';

const switchToData = 76463;

const statusOfOrder = new Map<string | undefined, ServiceStatus>([
  ['NO_CHANGE', 'ORDERED'],
  ['NEW_OPEN', 'ORDERING'],
  ['CHANGE_ALTER', 'ORDERING'],
  ['REMOVE_CANCEL', 'CANCELING'],
]);

/** What is the same for all services made from one answer. */
interface Subscription {
  msisdn: string;
  ownedProductIds: ReadonlySet<number>;
}

const lastText = (texts: TextEntry[], type: string) =>
  texts.filter((entry) => entry.type === type).at(-1)?.value ?? '';

const addsDataOnce = ({ productId, usageQuotas = [] }: MobileProduct) =>
  productId === switchToData ||
  usageQuotas.some(({ trafficType, quotaType }) => trafficType === 'DATA' && quotaType === 'BULK');

function createService(
  { msisdn, ownedProductIds }: Subscription,
  family: ProductFamily,
  product: MobileProduct,
  /** One of the times that the subscription has the product, or the offer to order it. */
  { order, offer }: { order?: InventoryOrder; offer?: OrderableInstance },
): Service {
  const { texts = [], orders = [] } = product;
  const status = statusOfOrder.get(order?.status) ?? 'ORDERABLE';
  return {
    msisdn,
    familyID: family.productFamilyId ?? 0,
    familyCategory: family.category,
    familyTag: family.productFamilyTag ?? '',
    familyDescription: lookupText(family.texts, 'SUBSCRIPTION_FAMILY_BODYTEXT'),
    name: product.productName,
    oneLineDescription: lastText(texts, 'ONE_LINE_DESCRIPTION'),
    longDescription: lastText(texts, 'PRODUCT_DESCRIPTION'),
    productId: product.productId,
    isCancellable: product.isCancellable,
    isDataProduct: product.isDataProduct,
    isDataServiceOrder: addsDataOnce(product),
    isRoaming: product.isRoaming,
    mustBePaidPrivately: product.mustBePaidPrivately,
    isMultipleInstancesAllowed: product.isMultipleInstancesAllowed,
    productServiceTag: product.serviceTag ?? '',
    proofOfInsurance: lastText(texts, 'PROOF_OF_INSURANCE'),
    inventoryId: order?.inventoryProductId,
    prices: (order ?? offer)?.prices,
    isPending: Boolean(order) && orders.some((one) => one.status !== 'NO_CHANGE'),
    validTo: order?.quotaValidTo ?? order?.validTo,
    status,
    isSwitchable: false,
    businessPricesAreHidden: product.businessPricesAreHidden,
    isActiveToggledOff: product.isActiveProductToggledOff,
    sortOrder: product.sortOrder ?? 0,
    texts,
    isInventory: Boolean(order),
    actionType: 'BUTTON',
    excludeProducts:
      status === 'ORDERABLE'
        ? (product.productRelations?.excludes ?? []).filter(({ productId }) => ownedProductIds.has(productId))
        : [],
    contractText: lookupText(texts, 'CONTRACT_TEXT'),
    includedInSubscription: product.includedInSubscription,
    isSpeciallyRecommended: product.isSpeciallyRecommended,
  };
}

const createServiceFamilyFromProductFamily = (family: ProductFamily, data: Service[]): ServiceFamily => ({
  id: family.productFamilyId ?? 0,
  sortOrder: family.sortOrder ?? 0,
  name: family.name ?? '',
  category: family.category ?? '',
  data,
  isHighlighted: family.isHighlighted,
  isSwitchable: family.isSwitchable,
  isToggleable: family.isToggleable,
  isMutuallyExclusive: family.isMutuallyExclusive,
  texts: family.texts,
});

/** What a subscription has and what it can order, family by family as the service API lists them. */
export function transformProductsToServices(
  { inventory = [], offers = [] }: MobileProducts,
  msisdn: string,
): { inventory: ServiceFamily[]; offers: ServiceFamily[] } {
  const ownedProductIds = new Set(
    inventory.flatMap(({ products = [] }) => products.map(({ productId }) => productId)),
  );
  const subscription = { msisdn, ownedProductIds };
  return {
    inventory: inventory.map((family) =>
      createServiceFamilyFromProductFamily(
        family,
        (family.products ?? []).flatMap((product) =>
          (product.orders ?? []).map((order) => createService(subscription, family, product, { order })),
        ),
      ),
    ),
    offers: offers.map((family) =>
      createServiceFamilyFromProductFamily(
        family,
        (family.products ?? []).flatMap((product) =>
          (product.orderableInstances ?? [])
            .filter(({ index }) => index === 1)
            .map((offer) => createService(subscription, family, product, { offer })),
        ),
      ),
    ),
  };
}

export const createServiceFamiliesNoMerge = transformProductsToServices;
