import { useState } from 'react';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeNuvelSurfCard } from './makeNuvelSurfCard';
import { useNuvelSurfsProducts } from './useNuvelSurfsProducts';

/** How much each number is protected against dangerous web pages; a press changes it. */
export function NuvelSurfOverviewFFScreen() {
  const openLink = useLinkOpener();
  const protection = useNuvelSurfsProducts();
  const { usersWithProducts, description, readMoreLink, isLoading, answers, unread, onOrder } = protection;
  const [toggled, setToggled] = useState<Partial<Record<string, boolean>>>({});

  const makeCards = (): ContentItem[] => {
    if (!usersWithProducts.length) return makeMissingContent(answers);
    const cards = usersWithProducts.map((entry, index) => {
      const { msisdn } = entry;
      const isExpanded = toggled[msisdn] ?? index === 0;
      return makeNuvelSurfCard(entry, {
        // Where another number couldn't be read, this one has to say whose it is.
        isOnly: usersWithProducts.length === 1 && !unread.length,
        isExpanded,
        onToggle: () => setToggled((others) => ({ ...others, [msisdn]: !isExpanded })),
        onOrder: (productId) => onOrder(msisdn, productId),
      });
    });
    return unread.length ? [...cards, ...makeMissingContent(unread)] : cards;
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[protection.refetch]}
      content={makeScreenContent(
        isLoading
          ? [{ data: makeLoadingSection('tavrel_screen_loading') }]
          : [
              {
                key: 'description',
                data: [
                  description && makeText('description_text', description),
                  readMoreLink && {
                    type: 'ghostButtonBlock',
                    key: 'description_button',
                    props: {
                      variant: 'left',
                      secondaryTitle: getString('generic_read_more'),
                      secondaryInteractiveIcon: 'ExternalLinkIcon',
                      secondaryOnPress: () => openLink(readMoreLink),
                    },
                  },
                ],
              },
              { key: 'tavrel_cards', data: makeCards() },
            ],
      )}
    />
  );
}
