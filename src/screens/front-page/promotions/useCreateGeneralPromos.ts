import lyndaro from '@assets/overview/lyndaro.svg';
import { useDismissals } from '@/core/preferences/useDismissals';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeHeroImagePromoCard } from '@/framework/layouts/cards/makeHeroImagePromoCard';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { dismissalKeys } from '../dismissals';
import type { GeneralPromo } from '../types';

/** `undefined` while it isn't known. */
interface OwnProducts {
  hasLyndaro: boolean | undefined;
  hasTv: boolean | undefined;
}

const key = dismissalKeys.lyndaroPromo;

/** Promotions that concern the customer, not one subscription. */
export function useCreateGeneralPromos({ hasLyndaro, hasTv }: OwnProducts): GeneralPromo[] {
  const hasBundles = useFeature('featureFlagShowLyndaro');
  const hasPromo = useFeature('featureFlagShowLyndaroPromo');
  const { isDismissed, dismiss } = useDismissals(true);
  const openLink = useTrustedLinkOpener();
  const isKnownToHaveNone = hasLyndaro === false && hasTv === false;
  if (!isKnownToHaveNone || !hasBundles || !hasPromo || isDismissed(key)) return [];
  const row = makeHeroImagePromoCard({
    key: 'promo_lyndaro',
    imageSource: lyndaro,
    title: `${getString('generic_nyhet')} ${getString('PersonalOverviewScreen:sub_segment_lyndaro')}`,
    description: getString('PersonalOverviewScreen:lyndaro_promo_description'),
    buttonTitle: getString('generic_read_more'),
    onPress: () => openLink(remoteText('URLLyndaroPromo')),
    onDismiss: () => dismiss(key),
  });
  return [{ segment: 'mobile', row }];
}
