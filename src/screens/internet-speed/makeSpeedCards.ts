import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { QueryState } from '@/core/cache/freshness';
import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { ordinaryPricePerMonth, pricePerMonth } from '@/core/format/pricePerMonth';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ItemOf, OptionalItem, ScreenSection, StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makePriceRow } from '@/screens/shared/ordering/makePriceRow';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';

export interface PricedSpeed {
  name: string;
  /** Missing where the service doesn't give it. */
  monthlyPrice: number | undefined;
}

export const describePrice = (monthlyPrice: number | undefined) =>
  monthlyPrice === undefined ? getString('generic_unknown') : pricePerMonth(monthlyPrice);

/** The price of a speed, with the button that chooses it. */
export const makeChooseButton = (
  price: number | undefined,
  listPrice: number | undefined,
  onPress: () => void,
): ItemOf<'detailsFilledButtonBlock'> => ({
  type: 'detailsFilledButtonBlock',
  key: 'choose',
  props: {
    buttonType: 'primary',
    detailsText: describePrice(price),
    supportText: listPrice === undefined ? undefined : ordinaryPricePerMonth(listPrice),
    buttonTitle: getString('generic_choose'),
    onPress,
  },
});

export const makeTotalRow = (
  key: string,
  textLeft: string,
  textRight: string,
  info?: string,
): ContentItem => ({
  type: 'listStrongTextLeftRightInfo',
  key,
  props: { textLeft, textRight, info, divider: true },
});

/** An error with a retry, for a change that can't be ordered because its price is "Unknown". */
export const makeUnknownPriceSection = (prices: QueryState, refetch: () => unknown): ScreenSection => ({
  data: makeMissingContent(prices, {
    isExpected: true,
    none: () => makeReadErrorCard(undefined, refetch),
  }),
});

interface SpeedChange {
  customer: CustomerRecord | undefined;
  /** The customer is missing because of a failed read. */
  isCustomerUnread?: boolean;
  address: string | undefined;
  from?: PricedSpeed;
  to?: PricedSpeed;
  equipment?: ContentItem[];
}

/** The customer and address, and the old and new speed once they are known. */
export function makeSpeedChangeCard(change: SpeedChange): StackItem {
  const { customer, isCustomerUnread, address, from, to, equipment = [] } = change;
  const missingName = isCustomerUnread ? '–' : getString('generic_loading');
  const person: ContentItem = {
    type: 'avatarIcon',
    key: 'customer',
    props: {
      initials: customer ? getInitials(customer) : '...',
      title: customer ? getCustomerDisplayName(customer) : missingName,
      tagline: address,
      isInteractive: false,
    },
  };
  const speeds: OptionalItem[] = [
    from && { type: 'titleText', key: 'change', props: { title: getString('generic_change_speed') } },
    from &&
      makePriceRow(
        'from',
        getString('ChangeInternetSpeedSummaryScreen:change_from__format', { productName: from.name }),
        describePrice(from.monthlyPrice),
      ),
    to &&
      makePriceRow(
        'to',
        getString('ChangeInternetSpeedSummaryScreen:change_to__format', { productName: to.name }),
        describePrice(to.monthlyPrice),
      ),
  ];
  return makeScreenStack([{ blocks: [person] }, { blocks: [...speeds, ...equipment] }], 'order_top_card');
}

export const makeNoOffersSection = (offers: QueryState): ScreenSection => ({
  key: 'no_offers',
  data: makeMissingContent(offers, {
    spinnerSize: 'large',
    none: (say) =>
      makeFeedbackCard(
        say('ChangeInternetSpeedScreen:no_offers_title'),
        say('ChangeInternetSpeedScreen:no_offers_description'),
        'info',
      ),
  }),
});
