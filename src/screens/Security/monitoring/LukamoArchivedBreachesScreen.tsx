import { useGetLeakedAssetsByDomain } from '@/api-client';
import { getString } from '@/core/texts/getString';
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
          type: 'blank',
          key: 'about',
          data: [
            {
              type: 'descriptionText',
              key: 'description',
              props: { description: getString('lukamo_archived_breaches_screen_description') },
            },
          ],
        },
        {
          type: 'blank',
          key: 'breaches',
          data: breaches.data ? cards : [makeMissingCard(breaches, 'large')],
        },
      ])}
    />
  );
}
