import celebrate from '@assets/overview/celebrate.svg';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';

/** The invitation to the tour of the front page. */
export const makeOnboardingPromoCard = (onPress: () => void, onDismiss: () => void): ContentItem =>
  makeCard({ key: 'onboarding_promo_card', onDismiss, shadow: 'S' }, [
    {
      type: 'productIconRightTitleDescription',
      key: 'onboarding_promo_header',
      props: {
        title: getString('PersonalOverviewScreen:onboarding_promo_card_title'),
        description: getString('PersonalOverviewScreen:onboarding_promo_card_description'),
        productIcon: 'FallbackVeltrumSpecificIcon',
        productIconUri: celebrate,
      },
    },
    {
      type: 'filledButtonBlock',
      key: 'onboarding_promo_button',
      props: {
        secondaryTitle: getString('PersonalOverviewScreen:onboarding_promo_card_button'),
        secondaryOnPress: onPress,
      },
    },
  ]);
