import type { PriceEntry } from '@/api-client/services/mobile-product/types';
import type { SubscriptionUserIds } from '@/api-client/services/mobile-subscription/types';
import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { formatShortPrice } from '@/core/format/numbers';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString, type TextKey } from '@/core/texts/getString';
import type { ItemOf, StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

/** Whose subscription the order is for. */
export function makeSubscriptionUserRow(
  msisdn: string,
  users: SubscriptionUserIds | undefined,
  isLoading: boolean,
): ItemOf<'avatarIcon'> {
  const customer = users?.userCustomer;
  return {
    type: 'avatarIcon',
    key: 'customer_avatar',
    isLoading,
    props: {
      title: isLoading ? getString('generic_loading') : customer ? getCustomerDisplayName(customer) : '',
      tagline: formatMsisdn(msisdn),
      initials: isLoading ? '...' : getInitials(customer ?? {}),
      isInteractive: false,
    },
  };
}

/** What an order costs in all, and whether that is with the value added tax. */
export function makeTotalPriceRow(
  key: string,
  title: TextKey,
  { value, valueAddedTax }: Pick<PriceEntry, 'value' | 'valueAddedTax'>,
  withoutTax: 'generic_excl_vat' | 'generic_excl_vat_capitalized',
): ItemOf<'listStrongTextLeftRightInfo'> {
  const isVatIncluded = valueAddedTax?.vatIncluded;
  return {
    type: 'listStrongTextLeftRightInfo',
    key,
    props: {
      divider: true,
      textLeft: getString(title),
      textRight: formatShortPrice(value),
      info:
        isVatIncluded === undefined ? undefined : getString(isVatIncluded ? 'generic_incl_vat' : withoutTax),
    },
  };
}

/** For an employee whose employer takes the cost. */
export const makeEmployerNote = (): StackItem =>
  makeFeedbackCard(
    getString('generic_cost'),
    getString('services_confirmation_screen_added_products_costs_charged_to_employer'),
    'info',
    { key: 'corporate_info_stack' },
  );
