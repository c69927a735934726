import rules from '@assets/overview/zerudaruver.svg';
import { useGetMobileSubscription } from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useDismissals } from '@/core/preferences/useDismissals';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { isAwaited } from '@/screens/shared/reading/queryState';
import { dismissalKeys } from '../dismissals';
import type { PromoCardResult } from '../types';
import { makeFrontPagePromoCard } from './makeFrontPagePromoCard';

const selectIsCorporate = ({ isCorporate }: MobileSubscription) => !!isCorporate;

/** The campaign for business subscriptions. */
export function useGetZerudaruverPromoCard(
  msisdn: string | undefined,
  openPromoScreen: () => void,
): PromoCardResult {
  const isShown = useFeature('featureFlagShowZerudaruver') && !!msisdn;
  const subscription = useGetMobileSubscription(msisdn && getPrefixForMsisdn(msisdn), undefined, {
    query: { enabled: isShown, select: selectIsCorporate },
  });
  const { isDismissed, dismiss } = useDismissals(true);
  if (!isShown) return { card: undefined, isPending: false };
  const key = dismissalKeys.zerudaruverPromo(msisdn);
  if (!subscription.data || isDismissed(key)) return { card: undefined, isPending: isAwaited(subscription) };
  const card = makeFrontPagePromoCard({
    key: 'zerudaruver_promo_card',
    imageSource: rules,
    title: getString('PersonalOverview:zerudaruver_promo_card_title'),
    description: getString('PersonalOverview:zerudaruver_promo_card_tagline'),
    buttonLabel: getString('generic_read_more'),
    buttonAction: openPromoScreen,
    onDismiss: () => dismiss(key),
  });
  return { card, isPending: false };
}
