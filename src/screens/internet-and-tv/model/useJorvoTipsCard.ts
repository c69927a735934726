import sofaKings from '@assets/tv/sofa-kings.svg';
import { useDismissCard } from '@/core/preferences/useDismissCard';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import { makeHeroImagePromoCard } from '@/framework/layouts/cards/makeHeroImagePromoCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';

const key = 'jorvo_tips_card';

/** Leads to tips on films and series. Once dismissed it shows nowhere. */
export function useJorvoTipsCard({ dismissable = false } = {}): StackItem | undefined {
  const { isCardDismissed, dismissCard } = useDismissCard(key, true);
  const openLink = useLinkOpener();
  const tipsPage = remoteText('URLJorvoTips');
  if (!tipsPage || isCardDismissed) return undefined;
  return makeHeroImagePromoCard({
    key,
    imageSource: sofaKings,
    title: getString('jorvo_tips_title'),
    description: getString('jorvo_tips_desc'),
    onPress: () => openLink(tipsPage),
    onDismiss: dismissable ? () => dismissCard() : undefined,
  });
}
