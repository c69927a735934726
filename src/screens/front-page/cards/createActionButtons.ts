import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { DataCircleUsage } from '@/api-client/services/mobile-usage/types';
import { withoutDuplicates } from '@/core/arrays';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { ActionDelegate, SubscriptionCarouselItem } from '../types';

interface Purchase {
  key: string;
  label: TextKey;
  icon: UIIconName;
  open: 'buyMoreData' | 'buyPrivateData' | 'buyMoreSpeed';
}

const purchases: Partial<Record<string, Purchase>> = {
  BUY_MORE_DATA: {
    key: 'buy_more_data',
    label: 'generic_buy_data',
    icon: 'DataPackageIcon',
    open: 'buyMoreData',
  },
  BUY_PRIVATE_DATA: {
    key: 'buy_more_private_data',
    label: 'generic_buy_data',
    icon: 'DataPackageIcon',
    open: 'buyPrivateData',
  },
  BUY_MORE_SPEED: {
    key: 'buy_more_speed',
    label: 'generic_buy_speed',
    icon: 'SpeedIcon',
    open: 'buyMoreSpeed',
  },
};

/** What the operator proposes to buy for the subscription: each thing once, whoever pays for it. */
export function createActionButtons(
  { msisdn, isPrepaid }: Pick<MobileSubscription, 'msisdn' | 'isPrepaid'>,
  actionInfos: DataCircleUsage[],
  actionDelegate: ActionDelegate,
): SubscriptionCarouselItem['quickActions'] {
  if (!msisdn) return [];
  if (isPrepaid) {
    const onPress = () => actionDelegate.topUpPrepaid(msisdn);
    return [{ key: 'top_up', label: getString('generic_top_up'), icon: 'PlusIcon', onPress }];
  }
  const proposed = actionInfos.flatMap(({ hasFocus, actionInfo }) =>
    hasFocus ? (purchases[actionInfo?.action ?? ''] ?? []) : [],
  );
  return withoutDuplicates(proposed, ({ label }) => label).map(({ key, label, icon, open }) => ({
    key,
    label: getString(label),
    icon,
    onPress: () => actionDelegate[open](msisdn),
  }));
}
