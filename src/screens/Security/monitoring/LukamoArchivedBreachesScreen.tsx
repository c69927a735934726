import { useGetLeakedAssetsByDomain } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { useReadErrorCard } from '@/screens/shared/useReadErrorCard';
import { useDomainBreachCards } from './useDomainBreachCards';

export function LukamoArchivedBreachesScreen() {
  const { data, error, refetch } = useGetLeakedAssetsByDomain({ read: true });
  const cards = useDomainBreachCards(data, { areExpandedAtFirst: false });
  const makeErrorCard = useReadErrorCard();
  const missing: ContentItem = error
    ? makeErrorCard(error, refetch)
    : { type: 'activityIndicator', key: 'loading', props: { size: 'large' } };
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
        { type: 'blank', key: 'breaches', data: data ? cards : [missing] },
      ])}
    />
  );
}
