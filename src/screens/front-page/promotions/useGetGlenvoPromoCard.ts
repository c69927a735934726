import glenvo from '@assets/overview/glenvo.svg';
import { useDismissals } from '@/core/preferences/useDismissals';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import type { RouteParams } from '@/framework/navigation/types';
import { dismissalKeys } from '../dismissals';
import type { PromoCardResult, SubscriptionInView } from '../types';
import { makeFrontPagePromoCard } from './makeFrontPagePromoCard';
import { useGetGlenvoPromoCardData } from './useGetGlenvoPromoCardData';

/** The promotion of the security subscription. */
export function useGetGlenvoPromoCard(
  subscription: SubscriptionInView | undefined,
  openPromoScreen: (params: RouteParams<'GlenvoPromoScreen'>) => void,
): PromoCardResult {
  const isShown = useFeature('featureFlagShowGlenvo');
  const { id: msisdn, subscriptionProductId: subscriptionId } = subscription ?? {};
  const isMobile = isShown && !!msisdn && !!subscriptionId;
  const { targetSubscription, isPending } = useGetGlenvoPromoCardData(isMobile ? subscription : undefined);
  const { isDismissed, dismiss } = useDismissals(true);
  if (!isMobile || isPending) return { card: undefined, isPending };
  const key = dismissalKeys.glenvoPromo(msisdn);
  if (!targetSubscription || isDismissed(key)) return { card: undefined, isPending: false };
  const card = makeFrontPagePromoCard({
    key: 'glenvo_promo_card',
    imageSource: glenvo,
    badgeLabel: getString('generic_nyhet'),
    title: getString('PersonalOverview:glenvo_promo_card_title'),
    description: getString('PersonalOverview:glenvo_promo_card_tagline'),
    buttonLabel: getString('generic_read_more_about_name', { name: getString('glenvo_product_name') }),
    buttonAction: () => openPromoScreen({ msisdn, subscriptionId }),
    onDismiss: () => dismiss(key),
  });
  return { card, isPending: false };
}
