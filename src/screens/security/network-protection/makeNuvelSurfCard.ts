import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { ordinaryPricePerMonth } from '@/core/format/pricePerMonth';
import { getPriceFromMobileProduct } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem, StackSlot } from '@/framework/content/types';
import type { Service } from '@/screens/add-on-services/model/Service';
import { findShownPrice, getFormattedServicePrice } from '@/screens/add-on-services/model/servicePrices';
import type { NuvelSurfUserEntry } from './useNuvelSurfsProducts';

/** A press orders at once, so each level shows its price, and what it will cost after a campaign. */
function describeLevel({ oneLineDescription, prices, businessPricesAreHidden }: Service): string[] {
  const { monthlyListPrice: ordinary, monthlyDiscount } = getPriceFromMobileProduct(prices);
  const price = findShownPrice(prices);
  const isPaid = !businessPricesAreHidden && !!(price?.value || monthlyDiscount?.amount);
  return [
    oneLineDescription,
    isPaid ? getFormattedServicePrice({ price }) : '',
    isPaid && ordinary && monthlyDiscount?.amount ? ordinaryPricePerMonth(ordinary.value) : '',
  ].filter(Boolean);
}

function makeHeader(entry: NuvelSurfUserEntry, isExpanded: boolean, onToggle: () => void): StackSlot {
  const { msisdn, user, products, selectedId, includedProduct } = entry;
  const level = products.find(({ productId }) => productId === selectedId)?.name;
  return {
    onPress: onToggle,
    accessibilityState: { expanded: isExpanded },
    blocks: [
      includedProduct && {
        type: 'badge',
        key: `badge_${msisdn}`,
        props: { label: `${getString('generic_incl')} ${includedProduct}`, size: 'XS' },
      },
      {
        type: 'avatarIcon',
        key: `user_${msisdn}`,
        props: {
          initials: getInitials(user),
          title: getCustomerDisplayName(user),
          tagline: formatMsisdn(msisdn),
          isInteractive: true,
          interactiveIcon: isExpanded ? 'ChevronUpIcon' : 'ChevronDownIcon',
        },
      },
      level && {
        type: 'details',
        key: `level_${msisdn}`,
        props: { details: level, alignment: 'circleIcon' },
      },
    ],
  };
}

interface NuvelSurfCard {
  /** A single number shows its levels without a header. */
  isOnly: boolean;
  isExpanded: boolean;
  onToggle: () => void;
  onOrder: (productId: number) => void;
}

/** A number's levels of protection, of which it has one. */
export function makeNuvelSurfCard(entry: NuvelSurfUserEntry, card: NuvelSurfCard): StackItem {
  const { isOnly, isExpanded, onToggle, onOrder } = card;
  const { msisdn, products, selectedId, isLocked } = entry;
  const levels = products.map((product): StackSlot => {
    const { productId, name } = product;
    const isSelected = productId === selectedId;
    const onPress = () => {
      if (!isSelected && !isLocked) onOrder(productId);
    };
    return {
      onPress,
      accessibilityRole: 'none',
      blocks: [
        {
          type: 'radioButtonItem',
          key: `${productId}_${msisdn}`,
          props: {
            description: name,
            info: describeLevel(product),
            selected: isSelected,
            disabled: isLocked,
            onPress,
          },
        },
      ],
    };
  });
  return makeScreenStack(
    isOnly ? levels : [makeHeader(entry, isExpanded, onToggle), ...(isExpanded ? levels : [])],
    `tavrel_${msisdn}`,
  );
}
