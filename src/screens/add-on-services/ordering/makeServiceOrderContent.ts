import type { SubscriptionUserIds } from '@/api-client/services/mobile-subscription/types';
import { formatShortPrice } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { makeSubscriptionUserRow, makeTotalPriceRow } from '@/screens/shared/ordering/makeOrderRows';
import { makePriceRow } from '@/screens/shared/ordering/makePriceRow';
import { makeRemovalWarning } from '../makeRemovalWarning';
import { isPaidByAgreement } from '../model/findAddOn';
import type { ServiceOrder } from './describeServiceOrder';

interface Buyer {
  msisdn: string;
  users?: SubscriptionUserIds;
  areUsersLoading: boolean;
}

/** What an employee buys for themselves is shown with their name. */
function makeProductCard({ product, priceText, family }: ServiceOrder, buyer: Buyer): ContentItem {
  const { productId, productName } = product;
  if (!isPaidByAgreement(family)) {
    return makeProductIconCard(productName, {
      key: String(productId),
      productIcon: 'FallbackVeltrumSpecificIcon',
      tagline: priceText,
    });
  }
  const { msisdn, users, areUsersLoading } = buyer;
  return makeScreenStack(
    [
      { blocks: [makeSubscriptionUserRow(msisdn, users, areUsersLoading)] },
      {
        blocks: [
          { type: 'titleText', key: 'product_name', props: { title: productName } },
          makePriceRow('simType', getString('SubscriptionOverview:sub_card_monthly_data_tagline'), priceText),
        ],
      },
    ],
    `customer_card_${users?.userCustomer?.userId ?? ''}`,
  );
}

function makePriceRows({ product, prices }: ServiceOrder): ContentItem[] {
  const { productName } = product;
  const { monthlyListPrice, monthlyDiscount, monthlyEffectivePrice } = prices;
  const { oneTimeListPrice, oneTimeDiscount, oneTimeEffectivePrice } = prices;
  const rows: ContentItem[] = [];
  if (monthlyListPrice?.value)
    rows.push(makePriceRow('price_monthly', productName, formatShortPrice(monthlyListPrice.value)));
  if (monthlyDiscount) {
    const value = formatShortPrice(monthlyDiscount.amount);
    const amount = getString('generic_per_month__format', { value });
    rows.push(makePriceRow('price_monthly_discount', monthlyDiscount.discountedBy ?? '', amount));
  }
  // A total of 0 is shown too when a campaign makes the product free for a while.
  if (monthlyEffectivePrice && (monthlyEffectivePrice.value || monthlyDiscount))
    rows.push(
      makeTotalPriceRow(
        'price_monthly_effective',
        'generic_monthly_total_price',
        monthlyEffectivePrice,
        'generic_excl_vat',
      ),
    );
  if (oneTimeListPrice?.value)
    rows.push(makePriceRow('price_one_time', productName, formatShortPrice(oneTimeListPrice.value)));
  if (oneTimeDiscount) {
    const amount = formatShortPrice(oneTimeDiscount.amount);
    rows.push(makePriceRow('price_one_time_discount', oneTimeDiscount.discountedBy ?? '', amount));
  }
  if (oneTimeEffectivePrice && (oneTimeEffectivePrice.value || oneTimeDiscount))
    rows.push(
      makeTotalPriceRow(
        'price_one_time_effective',
        'generic_total_one_time_price',
        oneTimeEffectivePrice,
        'generic_excl_vat',
      ),
    );
  return rows;
}

/** What is ordered, what it costs and what the subscription loses by it. */
export function makeServiceOrderContent(order: ServiceOrder, buyer: Buyer): ScreenSection[] {
  const sections: ScreenSection[] = [
    {
      key: 'product',
      title: getString('services_confirmation_screen_added_products_title'),
      data: [makeProductCard(order, buyer)],
    },
  ];
  if (order.arePricesShown)
    sections.push({
      key: 'price',
      title: getString('generic_price'),
      data: [makeGroup('price_list', makePriceRows(order))],
    });
  const removed = order.removed.map(({ inventoryProductId, name }) => ({
    key: String(inventoryProductId),
    name,
  }));
  if (removed.length) sections.push({ key: 'removed', data: makeRemovalWarning(removed) });
  return sections;
}
