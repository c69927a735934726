import { order, useGetHandsets } from '@/api-client';
import { getSimName } from '@/core/format/names';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import {
  makeLoadingProductIconCard,
  makeProductIconCard,
} from '@/framework/layouts/cards/makeProductIconCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { useCloseBelow } from '@/screens/shared/changing/useCloseBelow';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import type { DeviceSimCard } from '../model/sim-cards/types';

const icons = { TWIN: 'DuviravaSIMIcon', DATACARD1: 'DataSIMIcon', MAIN: 'All5GSIMIcon' } as const;

const getDisplayName = ({ name, type }: DeviceSimCard) =>
  name || getSimName(type) || getString('generic_sim_card');

const makeSimCard = (sim: DeviceSimCard) =>
  makeProductIconCard(getDisplayName(sim), {
    productIcon: icons[sim.type ?? 'MAIN'] ?? icons.MAIN,
    tagline: sim.personalName,
    key: 'sim_to_cancel',
  });

/** Cancels an extra SIM card, which needs the card's inventory product id. */
export function CancelSimScreen({ params }: Pick<ScreenProps<'CancelSimScreen'>, 'params'>) {
  const { msisdn, inventoryProductId: chosenId } = params;
  const handsets = useGetHandsets();
  const { isBusy, run } = useChange(`SIM card of ${msisdn}`, invalidatedBySubscriptionChange);
  const closePagesOfCard = useCloseBelow('SimCardOverviewScreen', 'DeviceOverviewScreen');
  // Found by number and product id: another card may have the same number, and a replacement gets a new serial number.
  const sim = handsets.data?.find(
    ({ simCard }) =>
      isSameNumber(simCard?.msisdn, msisdn) &&
      (!chosenId || Number(simCard?.inventoryProductId) === chosenId),
  )?.simCard;
  const inventoryProductId = Number(sim?.inventoryProductId) || undefined;

  const cancel = (card: DeviceSimCard, productId: number) =>
    run({
      send: () =>
        order({
          type: 'CHANGE_ADDON_PRODUCTS',
          msisdn,
          productsToRemove: [{ inventoryProductId: productId }],
        }),
      followUp: closePagesOfCard,
      describeSuccess: () => ({
        description: getString('sim_cancel_success'),
        orderAnalytics: {
          order_category: 'mobile_sim',
          order_type: 'cancel',
          previous_product_name: getDisplayName(card),
        },
      }),
    });

  const shown = (): ContentItem => {
    if (sim && inventoryProductId) return makeSimCard(sim);
    // A cancelled card disappears from the list while this screen is still open.
    return isBusy || checkNone(handsets, { isExpected: true }).state === 'reading'
      ? makeLoadingProductIconCard('sim_to_cancel')
      : makeReadErrorCard(handsets.error ?? getString('sim_info_not_found'), handsets.refetch);
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[handsets.refetch]}
      content={makeScreenContent([
        { data: [makeText('sim_cancel_remove', getString('sim_cancel_removed_products'))] },
        { data: [shown()] },
      ])}
      stickyFooter={makeButton('cancel_button', {
        label: getString(isBusy ? 'addon_product_detail_service_canceling' : 'generic_confirm'),
        disabled: isBusy || !inventoryProductId,
        onPress: () => sim && inventoryProductId && cancel(sim, inventoryProductId),
      })}
    />
  );
}
