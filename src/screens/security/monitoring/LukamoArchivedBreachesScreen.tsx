import { useGetLeakedAssetsByDomain } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { useReadErrorCard } from '@/screens/shared/reading/useReadErrorCard';
import { useDomainBreachCards } from './useDomainBreachCards';

export function LukamoArchivedBreachesScreen() {
  const breaches = useGetLeakedAssetsByDomain({ read: true });
  const cards = useDomainBreachCards(breaches.data, { areExpandedAtFirst: false });
  const makeErrorCard = useReadErrorCard();
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'about',
          data: [makeText('description', getString('lukamo_archived_breaches_screen_description'))],
        },
        { key: 'breaches', data: cards.length ? cards : makeMissingContent(breaches, { makeErrorCard }) },
      ])}
    />
  );
}
