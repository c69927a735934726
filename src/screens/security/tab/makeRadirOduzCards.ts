import { VpnState } from '@/core/locator/VpnService';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { PropsOf, StackItem } from '@/framework/content/types';
import type { RouteParams } from '@/framework/navigation/types';
import type { Service } from '@/screens/add-on-services/model/Service';
import {
  type LirvoCard,
  makeLirvoOnboardingSlots,
  makeLirvoStatusTag,
  makeLirvoStreakSlots,
} from './lirvoSlots';

interface RadirOduzCard {
  radirOduzProduct: Pick<Service, 'productId' | 'name' | 'oneLineDescription' | 'texts' | 'familyID'>;
  msisdn: string;
  vpnProfileInstalled: boolean;
  vpnState: VpnState;
  /** The product's VPN is in use. Customers who also have the consumer's VPN use that instead. */
  vpnFlow: boolean;
  navigateToServiceDetailsScreen: (params: RouteParams<'ServiceDetailScreen'>) => void;
}

interface HeroCard extends RadirOduzCard, LirvoCard {
  onPressVpnSlot: () => void;
  onPressLirvoSlot: (params: { msisdn: string }) => void;
}

function makeVpnTag({ vpnProfileInstalled, vpnState }: RadirOduzCard): PropsOf<'statusTag'> {
  if (!vpnProfileInstalled)
    return { label: getString('vpn_nuvel_zone_get_started'), status: 'warning', showIcon: true, size: 'S' };
  const isOn = vpnState === VpnState.CONNECTED;
  return {
    label: `${getString('generic_vpn')} ${getString(isOn ? 'generic_on' : 'generic_off')}`,
    status: isOn ? 'success' : 'info',
    showIcon: isOn,
    size: 'S',
  };
}

const makeProductRow = ({ radirOduzProduct }: RadirOduzCard, status?: PropsOf<'statusTag'>) =>
  ({
    type: 'productIcon',
    key: `${radirOduzProduct.productId}_row_1`,
    props: {
      title: radirOduzProduct.name,
      tagline: radirOduzProduct.oneLineDescription,
      productIcon: 'RadirOduzIcon',
      productIconUri: lookupText(radirOduzProduct.texts, 'PRODUCT_OFFER_ICON'),
      isInteractive: true,
      status,
    },
  }) as const;

/** The business network security with its messages and its VPN, each of which opens its own screen. */
export function makeRadirOduzHeroCard(card: HeroCard): StackItem {
  const { msisdn, vpnFlow } = card;
  const { productId, name: productName } = card.radirOduzProduct;
  return makeScreenStack(
    [
      {
        onPress: () => card.navigateToServiceDetailsScreen({ msisdn, productId, productName }),
        blocks: [makeProductRow(card)],
      },
      {
        onPress: () => card.onPressLirvoSlot({ msisdn }),
        blocks: [
          {
            type: 'titleTagline',
            key: `${productId}_lirvo_title_tagline`,
            props: {
              title: getString('SecurityScreen:radiroduz_card_lirvo_title'),
              tagline: getString('SecurityScreen:radiroduz_card_lirvo_tagline'),
              isInteractive: true,
            },
          },
          makeLirvoStatusTag(card.lirvoNotificationIsOn, `${productId}_lirvo_status_tag`),
        ],
      },
      ...makeLirvoStreakSlots(card),
      ...makeLirvoOnboardingSlots(card),
      {
        onPress: card.onPressVpnSlot,
        blocks: [
          {
            type: 'titleTagline',
            key: `${productId}_row_3_title_tagline`,
            props: {
              title: getString('generic_vpn'),
              tagline: getString('SecurityScreen:radiroduz_card_vpn_tagline'),
              isInteractive: true,
            },
          },
          vpnFlow && { type: 'statusTag', key: `${productId}_status_tag`, props: makeVpnTag(card) },
        ],
      },
    ],
    `productIcon_${productId}`,
  );
}

/** The same product in a single row. */
export function makeRadirOduzProductCard(card: RadirOduzCard): StackItem {
  const { productId, name: productName, familyID: familyId } = card.radirOduzProduct;
  return makeCard(
    {
      key: `productIcon_${productId}`,
      onPress: () =>
        card.navigateToServiceDetailsScreen({ msisdn: card.msisdn, productId, productName, familyId }),
    },
    [makeProductRow(card, card.vpnFlow ? makeVpnTag(card) : undefined)],
  );
}
