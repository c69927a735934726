import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import { formatLocaleDate } from '@/core/dates';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { currentLanguage$, getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { ActionDelegate, SubscriptionCarouselItem } from '../types';
import { getSlotLabel, type Place } from './createSubscriptionCard';

interface SimChoice {
  sim?: PendingSimCard;
  isESim: boolean;
  key: string;
  icon: UIIconName;
  label: TextKey;
}

/** The card to prepare: an eSIM that waits to be installed, another eSIM, or what comes by post. */
function chooseSim(sims: PendingSimCard[] = []): SimChoice {
  const eSims = sims.filter(({ formFactor }) => formFactor === 'E_SIM');
  const waiting = eSims.find(({ eSimProfile }) => /^(ALLOCATED|RELEASED)$/.test(eSimProfile?.status ?? ''));
  const eSim = { isESim: true, key: 'porting_eSim', icon: 'ESimIcon' } as const;
  if (waiting) return { ...eSim, sim: waiting, label: 'PersonalOverviewScreen:sub_action_pre_install_eSim' };
  if (eSims[0]) return { ...eSim, sim: eSims[0], label: 'PersonalOverviewScreen:sub_action_eSim' };
  return {
    sim: sims[0],
    isESim: false,
    key: 'porting_physical_sim',
    icon: 'SimIcon',
    label: 'PersonalOverviewScreen:sub_action_sim',
  };
}

const longDate = { day: 'numeric', month: 'long', year: 'numeric' } as const;

function getSchedule(time: Date | undefined): { date: string; time: string } | undefined {
  return (
    time && {
      date: formatLocaleDate(time, currentLanguage$.get() ?? 'nb', { format: longDate }),
      time: time.toLocaleTimeString('nb', { timeStyle: 'short' }),
    }
  );
}

/** The card of a number on its way here from another operator. */
export function createPortingSubscriptionCard(
  { msisdn, productName, importDateAndTime, simCards }: PendingOrder,
  place: Place,
  actionDelegate: ActionDelegate,
): SubscriptionCarouselItem {
  const { sim, isESim, key, icon, label } = chooseSim(simCards);
  const schedule = getSchedule(importDateAndTime);
  const number = formatMsisdn(msisdn);
  const tagline = productName
    ? getString('PersonalOverviewScreen:sub_porting__format', { name: productName })
    : getString('generic_porting');
  const overline = getString('PersonalOverviewScreen:sub_porting_display_overline');
  const displayText = getString('PersonalOverviewScreen:sub_porting_display_title');
  const details = getString('PersonalOverviewScreen:sub_porting_display_details');
  const placeText = getString('PersonalOverviewScreen:porting_sub_accessibility_label__format', { ...place });
  const openStatus = () =>
    actionDelegate.openPortingSimStatusScreen({
      msisdn,
      iccId: sim?.iccId ?? '',
      status: sim?.eSimProfile?.status,
      dateString: schedule?.date,
      timeString: schedule?.time,
      isESim,
      type: sim?.simCardType,
    });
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
    quickActions: [{ key, label: getString(label), icon, onPress: openStatus }],
    slot: { title: number, tagline, accessibilityLabel: getSlotLabel(tagline, number) },
    status: {
      status: 'info',
      label: schedule
        ? getString('PersonalOverviewScreen:porting_scheduled_date_at_time__format', schedule)
        : getString('PersonalOverviewScreen:porting_schedule_unavailable'),
    },
  };
}
