import { useGetLeakedAssetsByDomain } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useDomainBreachCards } from './useDomainBreachCards';
import { useMissingCard } from './useMissingCard';

export function LukamoArchivedBreachesScreen() {
  const breaches = useGetLeakedAssetsByDomain({ read: true });
  const cards = useDomainBreachCards(breaches.data, { areExpandedAtFirst: false });
  const makeMissingCard = useMissingCard();
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'about',
          data: [makeText('description', getString('lukamo_archived_breaches_screen_description'))],
        },
        { key: 'breaches', data: breaches.data ? cards : [makeMissingCard(breaches, 'large')] },
      ])}
    />
  );
}
