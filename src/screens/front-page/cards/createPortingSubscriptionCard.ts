import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { isESim, makePortingSimParams } from '../makePortingSimParams';
import type { ActionDelegate, SubscriptionCarouselItem } from '../types';
import { getSlotLabel, type Place } from './createSubscriptionCard';

interface SimChoice {
  sim?: PendingSimCard;
  key: string;
  icon: UIIconName;
  label: TextKey;
}

/** The SIM card that the button opens: an eSIM that can be installed, else another eSIM, else a physical card. */
function chooseSim(sims: PendingSimCard[] = []): SimChoice {
  const eSims = sims.filter(isESim);
  const waiting = eSims.find(({ eSimProfile }) => /^(ALLOCATED|RELEASED)$/.test(eSimProfile?.status ?? ''));
  const eSim = { key: 'porting_eSim', icon: 'ESimIcon' } as const;
  if (waiting) return { ...eSim, sim: waiting, label: 'PersonalOverviewScreen:sub_action_pre_install_eSim' };
  if (eSims[0]) return { ...eSim, sim: eSims[0], label: 'PersonalOverviewScreen:sub_action_eSim' };
  return {
    sim: sims[0],
    key: 'porting_physical_sim',
    icon: 'SimIcon',
    label: 'PersonalOverviewScreen:sub_action_sim',
  };
}

/** The card of a number on its way here from another operator. */
export function createPortingSubscriptionCard(
  order: PendingOrder,
  place: Place,
  actionDelegate: ActionDelegate,
): SubscriptionCarouselItem {
  const { msisdn, productName } = order;
  const { sim, key, icon, label } = chooseSim(order.simCards);
  const params = makePortingSimParams(order, sim);
  const { dateString: date, timeString: time } = params;
  const number = formatMsisdn(msisdn);
  const tagline = productName
    ? getString('PersonalOverviewScreen:sub_porting__format', { name: productName })
    : getString('generic_porting');
  const overline = getString('PersonalOverviewScreen:sub_porting_display_overline');
  const displayText = getString('PersonalOverviewScreen:sub_porting_display_title');
  const details = getString('PersonalOverviewScreen:sub_porting_display_details');
  const placeText = getString('PersonalOverviewScreen:porting_sub_accessibility_label__format', { ...place });
  return {
    key: msisdn,
    forwardId: msisdn,
    displayItem: {
      overline,
      displayText,
      details,
      icon: 'PendingCircleOutlineIcon',
      accessibilityLabel: `${placeText}. ${overline}. ${displayText} ${details}.`,
    },
    quickActions: [
      {
        key,
        label: getString(label),
        icon,
        onPress: () => actionDelegate.openPortingSimStatusScreen(params),
      },
    ],
    slot: { title: number, tagline, accessibilityLabel: getSlotLabel(tagline, number) },
    status: {
      status: 'info',
      label: date
        ? getString('PersonalOverviewScreen:porting_scheduled_date_at_time__format', { date, time })
        : getString('PersonalOverviewScreen:porting_schedule_unavailable'),
    },
  };
}
