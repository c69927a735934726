import { getMsisdn } from '@/core/format/phoneNumbers';
import { capitalize } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import type { ActionDelegate, InternetSubscription, SubscriptionCarouselItem } from '../types';

interface InternetCard {
  subscription: InternetSubscription;
  /** From 0. */
  subscriptionIndex: number;
  subscriptionsLength: number;
  actionDelegate: ActionDelegate;
}

/** A speed that the service doesn't tell isn't 0. A space keeps the empty line's height. */
function parseSpeed({ down, up, unit = '' }: { down?: number; up?: number; unit?: string } = {}) {
  const name = capitalize(unit.toLowerCase());
  return {
    displayText:
      down === undefined
        ? '–'
        : getString('PersonalOverviewScreen:internet_segment_speed__format', { speed: down, unit: name }),
    details:
      up === undefined
        ? ' '
        : getString('PersonalOverviewScreen:internet_segment_speed_format_upload', { speed: up, unit: name }),
  };
}

function makeQuickActions(
  { id, products, agreementInfo, legalOperations, isDqjSubscription }: InternetSubscription,
  isFMBB: boolean,
  actionDelegate: ActionDelegate,
): SubscriptionCarouselItem['quickActions'] {
  const mayChangeSpeed = isDqjSubscription || legalOperations?.includes('change');
  return [
    mayChangeSpeed && {
      key: 'internetChangeSpeed',
      label: getString('generic_change_speed'),
      icon: 'SpeedIcon',
      accessibilityLabel: getString('PersonalOverviewScreen:change_speed_quickaction_accessiblity_label'),
      onPress: () =>
        actionDelegate.openInternetChangeSpeed({ id, products, agreementInfo, isFMBB, isDqjSubscription }),
    },
    {
      key: 'internetOrderEquipment',
      label: getString('ftv_order_equipment'),
      icon: 'RouterIcon',
      onPress: () => actionDelegate.openInternetOrderEquipment(id, isDqjSubscription),
    },
    {
      key: 'internetTroubleshooting',
      label: getString('generic_troubleshoot'),
      icon: 'HelpIcon',
      onPress: () => actionDelegate.openInternetTroubleshooting(),
    },
  ];
}

/** The card of a fixed or fixed-wireless internet subscription. */
export function getInternetSubscriptionCarouselItem(card: InternetCard): SubscriptionCarouselItem {
  const { subscription, subscriptionIndex, subscriptionsLength, actionDelegate } = card;
  const { id, type, directoryNumber, speed, mainProduct, address, isDqjSubscription } = subscription;
  const isFMBB = type === 'FMBB';
  const msisdn = getMsisdn(directoryNumber);
  return {
    key: `${id}_${msisdn ?? ''}_${subscriptionIndex}`,
    forwardId: id,
    displayItem: {
      overline: getString('generic_speed'),
      ...parseSpeed(speed),
      icon: isFMBB ? 'WiFiHomeIcon' : 'FiberIcon',
    },
    quickActions: makeQuickActions(subscription, isFMBB, actionDelegate),
    slot: {
      title: address?.addressLine1 || getString('ftv_carousel_internet_card_title'),
      tagline: mainProduct?.names?.shortText || mainProduct?.names?.text || getString('generic_subscription'),
      accessibilityLabel: getString('PersonalOverviewScreen:sub_accessibility_label__format', {
        part: subscriptionIndex + 1,
        whole: subscriptionsLength,
      }),
      ...(!isDqjSubscription && {
        interactiveIcon: 'ChevronRightIcon',
        onPress: () => actionDelegate.openInternetSubscription(id, isFMBB ? msisdn : undefined),
      }),
    },
  };
}
