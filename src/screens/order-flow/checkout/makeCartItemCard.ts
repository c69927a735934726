import { getCustomerDisplayName } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeShoppingCartSummary } from './makeShoppingCartSummary';
import type { CartItemFacts } from './useShoppingCartDataSource';

interface CartItemActions {
  /** The logged-in customer. */
  ownUserId?: string;
  onRemove: () => void;
  onChange?: () => void;
}

/** Leaves out what couldn't be read. The item can still be removed. */
export function makeCartItemCard(
  { item, user, subscription }: CartItemFacts,
  { ownUserId, ...actions }: CartItemActions,
) {
  const { userId, newSubscriptionProductId, newSubscriptionName, msisdn, type, simType } = item;
  const { firstName, middleName, lastName } = user ?? {};
  const name = firstName || getCustomerDisplayName(user ?? {});
  const isSelf = userId === ownUserId;
  const simName = getString(
    simType === 'E_SIM' ? 'sim_select_type_digital' : 'sim_select_type_physical_description',
  );
  const newPlan = newSubscriptionName ? [newSubscriptionName] : [];
  return makeShoppingCartSummary({
    key: `${userId}${newSubscriptionProductId}${msisdn}`,
    avatar: {
      initials: [firstName, middleName, lastName].map((name) => name?.charAt(0) ?? '').join(''),
      title: isSelf && name ? `${name} (${getString('checkout_summary_me')})` : name,
      tagline: msisdn ? formatMsisdn(msisdn) : '',
    },
    rows:
      type === 'change'
        ? [
            {
              title: getString('generic_changes_from'),
              taglines: subscription?.name ? [subscription.name] : [],
            },
            { title: getString('generic_changes_to'), taglines: newPlan },
          ]
        : [{ title: getString('checkout_summary_new_subscription'), taglines: [...newPlan, simName] }],
    ...actions,
  });
}
