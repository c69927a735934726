import type {
  MobileProduct,
  MobileProducts,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { bySortOrder } from '@/core/arrays';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import type { RouteParams } from '@/framework/navigation/types';
import { findCancellable, isActive, isPaidByAgreement } from '../model/findAddOn';
import { isListed } from '../model/isListed';
import { getOrderLabel } from '../model/servicePrices';

interface ServicesFilter {
  categoryToHide?: string;
  categoryToShow?: string;
}

interface Actions {
  msisdn: string;
  onOpen: (params: RouteParams<'ServiceDetailScreen'>) => void;
  onCancel: (params: RouteParams<'CancelServiceScreen'>) => void;
}

/** Leaves out families that have screens of their own: SIM cards and mutually exclusive products. */
const selectFamilies = (
  families: ProductFamily[],
  { categoryToHide, categoryToShow }: ServicesFilter,
  isShown: (product: MobileProduct) => boolean = () => true,
) =>
  families
    .filter(
      ({ category, isMutuallyExclusive }) =>
        (!categoryToHide || category !== categoryToHide) &&
        (!categoryToShow || category === categoryToShow) &&
        category !== 'SIM_CARDS' &&
        !isMutuallyExclusive,
    )
    .map((family) => ({
      ...family,
      products: (family.products ?? []).filter((product) => !product.isDataProduct && isShown(product)),
    }))
    .sort(bySortOrder);

/** What the subscription can order and, unless settings are hidden, what it has. */
function listServiceFamilies({ offers = [], inventory = [] }: MobileProducts, filter: ServicesFilter) {
  const owned = filter.categoryToHide === 'SETTINGS' ? [] : selectFamilies(inventory, filter, isListed);
  const families = selectFamilies(offers, filter);
  for (const family of owned) {
    const same = families.find(({ productFamilyId }) => productFamilyId === family.productFamilyId);
    if (same) same.products = [...same.products, ...family.products].sort(bySortOrder);
    else families.push(family);
  }
  return families;
}

function makeServiceCard(product: MobileProduct, family: ProductFamily, actions: Actions): ContentItem {
  const { productId, productName, texts } = product;
  const isSetting = family.category === 'SETTINGS';
  const service = { msisdn: actions.msisdn, familyId: family.productFamilyId, productId, productName };
  const open = () => actions.onOpen(service);
  const inventoryId = findCancellable(product)?.inventoryProductId;

  const makeCallToAction = () => {
    if (isSetting) return undefined;
    if (!product.orders?.length) return { label: getOrderLabel(product), onPress: open };
    // What is being cancelled can't be ordered yet, nor cancelled again.
    if (!product.isCancellable || !isActive(product)) return undefined;
    const cancel = () => actions.onCancel({ ...service, inventoryId });
    // Its own page knows how to end an agreement in the payment app.
    const isDirect = inventoryId && !isPaidByAgreement(family);
    return { label: getString('services_cancel_service'), onPress: isDirect ? cancel : open };
  };
  return makeProductIconCard(productName, {
    // A product may be both owned and offered.
    key: product.orders ? `owned_${productId}` : String(productId),
    tagline: lookupText(texts, 'ONE_LINE_DESCRIPTION'),
    productIcon: isSetting ? 'FallbackPhonePlanAddOnIcon' : 'FallbackVeltrumSpecificIcon',
    productIconUri: lookupText(texts, 'PRODUCT_OFFER_ICON'),
    settingState: isSetting ? isActive(product) : undefined,
    callToAction: makeCallToAction(),
    onPress: open,
  });
}

export const makeServicesContent = (
  products: MobileProducts,
  filter: ServicesFilter,
  actions: Actions,
): ScreenSection[] =>
  listServiceFamilies(products, filter)
    .filter((family) => family.products.length)
    .map((family) => ({
      type: 'title',
      key: String(family.productFamilyId),
      title: family.name,
      data: family.products.map((product) => makeServiceCard(product, family, actions)),
    }));
