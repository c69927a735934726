import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
import type { Service } from '@/screens/add-on-services/model/Service';
import {
  type LirvoCard,
  makeLirvoOnboardingSlots,
  makeLirvoStatusTag,
  makeLirvoStreakSlots,
} from './lirvoSlots';

interface StandaloneCard extends LirvoCard {
  lirvoProduct: Pick<Service, 'productId' | 'texts'>;
  navigateToLirvoScreen: (params: { msisdn: string }) => void;
}

/** The security messages of a subscription that has them without the business network security. */
export function makeLirvoStandaloneCard(card: StandaloneCard): StackItem {
  const { lirvoProduct, msisdn } = card;
  const key = `lirvo_standalone_${lirvoProduct.productId}`;
  return makeScreenStack(
    [
      {
        onPress: () => card.navigateToLirvoScreen({ msisdn }),
        blocks: [
          {
            type: 'productIcon',
            key: `${key}_title`,
            separatorSize: 'M',
            props: {
              title: getString('SecurityScreen:radiroduz_card_lirvo_title'),
              tagline: getString('SecurityScreen:radiroduz_card_lirvo_tagline'),
              productIcon: 'FallbackVeltrumSpecificIcon',
              productIconUri: lookupText(lirvoProduct.texts, 'PRODUCT_OFFER_ICON'),
              isInteractive: true,
            },
          },
          makeLirvoStatusTag(card.lirvoNotificationIsOn, `${key}_status`),
        ],
      },
      ...makeLirvoOnboardingSlots(card),
      ...makeLirvoStreakSlots(card),
    ],
    key,
  );
}
