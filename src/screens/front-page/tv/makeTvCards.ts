import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { getString } from '@/core/texts/getString';
import type { TuvraSubscriptionRecord } from '@/screens/internet-and-tv/model/useGetTuvraSubscriptionsData';
import type { ActionDelegate, SubscriptionCarouselItem } from '../types';

const makeQuickActions = (
  actionDelegate: ActionDelegate,
  subscriptionId: string | undefined,
  manageContent: () => void,
): SubscriptionCarouselItem['quickActions'] => [
  {
    key: 'manage_points_quick_action',
    icon: 'EditIcon',
    label: getString('PersonalOverviewScreen:manage_content'),
    onPress: manageContent,
  },
  !!subscriptionId && {
    key: 'order_equipment_quick_action',
    icon: 'JorvoBoxIcon',
    label: getString('ftv_order_equipment'),
    onPress: () => actionDelegate.orderEquipment(subscriptionId),
  },
  {
    key: 'jorvo_app_quick_action',
    icon: 'PhoneMobileIcon',
    label: getString('PersonalOverviewScreen:jorvo_app'),
    onPress: () => actionDelegate.openJorvoApp(),
  },
  {
    key: 'what_to_watch_quick_action',
    icon: 'StarOutlineIcon',
    label: getString('PersonalOverviewScreen:what_to_watch'),
    onPress: () => actionDelegate.openTvWhatToWatch(),
  },
];

/** The title row, which opens what is known of the subscription with this id. */
const makeSlot = (
  actionDelegate: ActionDelegate,
  id: string | undefined,
  title: string | undefined,
  tagline: string,
): SubscriptionCarouselItem['slot'] => ({
  title: title ?? '',
  tagline,
  interactiveIcon: 'InfoCircleOutlineIcon',
  onPress: id ? () => actionDelegate.openTvSubInfo(id) : undefined,
});

const makePointsTexts = () => ({
  displayText: getString('PersonalOverviewScreen:tv_segment_jorvo'),
  details: getString('PersonalOverviewScreen:tv_segment_underline'),
});

/** TV subscriptions of which only the address is known. */
export const createJorvoSubscriptionCardItems = (
  subscriptions: Pick<FixedSubscription, 'id' | 'address'>[],
  actionDelegate: ActionDelegate,
): SubscriptionCarouselItem[] =>
  subscriptions.map(({ id, address }, index) => {
    const name = getString('PersonalOverviewScreen:tv_segment_jorvo');
    const place = getString('PersonalOverviewScreen:sub_accessibility_label__format', {
      part: index + 1,
      whole: subscriptions.length,
    });
    return {
      key: id,
      forwardId: id,
      accessibilityLabel: `${place}. ${name}.`,
      displayItem: { overline: getString('generic_entertainment'), ...makePointsTexts(), icon: 'TvIcon' },
      quickActions: makeQuickActions(actionDelegate, id, () => actionDelegate.managePoints(id)),
      slot: makeSlot(actionDelegate, id, address?.addressLine1, name),
    };
  });

type Tuvra = Pick<
  TuvraSubscriptionRecord['data'],
  'subscriptionId' | 'fixedSubscriptionId' | 'address' | 'name' | 'slots'
>;

function describeSlots({ name, slots }: Tuvra) {
  if (!slots) return makePointsTexts();
  const { includedSlotsAmount: whole, filledIncludedSlotsAmount: part, filledExtraSlotsAmount } = slots;
  const used = part + filledExtraSlotsAmount;
  const unit = getString(used === 1 ? 'generic_option' : 'generic_options').toLowerCase();
  return {
    displayText: `${used} ${unit}`,
    details: getString('PersonalOverviewScreen:included_options_used__format', { part, whole }),
    accessibilityLabel: getString('PersonalOverviewScreen:tuvra_sub_accessibility_label_format', {
      tuvraSubName: name,
      part,
      whole,
    }),
  };
}

/** TV subscriptions with options to choose. */
export const createJorvoTuvraSubscriptionCardItems = (
  subscriptions: Tuvra[],
  actionDelegate: ActionDelegate,
): SubscriptionCarouselItem[] =>
  subscriptions.map((subscription) => {
    const { subscriptionId, fixedSubscriptionId, address, name } = subscription;
    const { accessibilityLabel, ...figures } = { accessibilityLabel: name, ...describeSlots(subscription) };
    return {
      key: subscriptionId,
      forwardId: subscriptionId,
      accessibilityLabel,
      displayItem: { overline: getString('generic_entertainment'), ...figures, icon: 'TvIcon' },
      quickActions: makeQuickActions(actionDelegate, subscriptionId, () =>
        actionDelegate.openManageContentTuvra(),
      ),
      slot: makeSlot(actionDelegate, fixedSubscriptionId, address, name),
    };
  });
