import type { SubscriptionUserIds } from '@/api-client/services/mobile-subscription/types';
import { formatShortPrice } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeGroup, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, StackSlot } from '@/framework/content/types';
import {
  makeEmployerNote,
  makeSubscriptionUserRow,
  makeTotalPriceRow,
} from '@/screens/shared/ordering/makeOrderRows';
import type { SimOrderDescription, WantedSim } from './describeSimOrder';

interface SimOrderView extends Pick<WantedSim, 'msisdn' | 'newSimSupport'> {
  user?: SubscriptionUserIds;
  isUserLoading: boolean;
  /** Nothing while it loads. */
  order?: SimOrderDescription;
  feeRow: OptionalItem;
  /** The delivery address; undefined when the card goes to the registered address. */
  address?: string;
  /** Shown instead of the order. */
  problem?: ContentItem;
  /** Why the price isn't known. */
  priceProblem?: ContentItem;
}

function makeSimSlot({ newSimSupport, order, feeRow }: SimOrderView): StackSlot {
  const title = getString(
    newSimSupport === 'DEFAULT' ? 'sim_order_new_sim_card_type_physical' : 'sim_order_new_sim_card_type_esim',
  );
  const value = formatShortPrice(order?.monthlyEffectivePrice?.value ?? 0);
  return {
    blocks: [
      { type: 'titleText', key: 'sim_details', props: { title } },
      {
        type: 'canvasListItem',
        key: 'simType',
        isLoading: !order,
        props: {
          textLeft: order?.simName ?? getString('generic_loading'),
          textRight: order?.arePricesHidden ? '' : getString('generic_per_month__format', { value }),
        },
      },
      feeRow,
    ],
  };
}

export const makeAddressStack = (address?: string) =>
  makeGroup('delivery_address_stack', [
    {
      type: 'subtitleText',
      key: 'delivery_address_subtitle',
      props: { title: getString('sim_delivery_address_title') },
    },
    address
      ? {
          type: 'descriptionInfoText',
          key: 'delivery_address_description',
          props: { description: address, info: getString('generic_address_is_retrieved_from') },
        }
      : makeText('delivery_address_description', getString('sim_delivery_hidden_address')),
  ]);

function makePriceRows(order?: SimOrderDescription): ContentItem[] {
  if (!order?.monthlyListPrice || !order.monthlyEffectivePrice || order.arePricesHidden) return [];
  const { simName, monthlyListPrice, monthlyEffectivePrice, monthlyDiscount } = order;
  const rows: OptionalItem[] = [
    {
      type: 'canvasListItem',
      key: 'monthly_list_price_item',
      props: { textLeft: simName, textRight: formatShortPrice(monthlyListPrice.value) },
    },
    monthlyDiscount?.amount && {
      type: 'canvasListItem',
      key: 'price_discount_item',
      props: {
        textLeft: monthlyDiscount.discountedBy ?? '',
        textRight: formatShortPrice(monthlyDiscount.amount),
      },
    },
    makeTotalPriceRow(
      'montly_effective_price_item',
      'generic_monthly_total_price',
      monthlyEffectivePrice,
      'generic_excl_vat_capitalized',
    ),
  ];
  return [makeGroup('price_summary_stack', rows)];
}

/** Who gets the new SIM card, what it costs and where it goes. */
export function makeSimOrderContent(view: SimOrderView) {
  const { user, order, newSimSupport, address, problem, priceProblem } = view;
  const userSlot = { blocks: [makeSubscriptionUserRow(view.msisdn, user, view.isUserLoading)] };
  const card = makeScreenStack(
    problem ? [userSlot] : [userSlot, makeSimSlot(view)],
    `customer_card_${user?.user ?? ''}`,
  );
  const isSentByPost = newSimSupport === 'DEFAULT' && !problem;
  const deliveryTime: ContentItem = {
    type: 'disclaimerText',
    key: 'delivery_details_physical_sim',
    props: { text: getString('sim_delivery_info') },
  };
  return makeScreenContent([
    {
      key: 'header',
      data: [
        card,
        problem ?? priceProblem,
        ...(isSentByPost ? [deliveryTime, makeAddressStack(address)] : []),
      ],
    },
    { title: getString('generic_price'), data: makePriceRows(order) },
    { data: [order?.isEmployerCharged && makeGroup('footer_stack', [makeEmployerNote()])] },
  ]);
}
