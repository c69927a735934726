import { useState } from 'react';
import { useGetAllOffersForSubscription } from '@/api-client';
import { toggleElement } from '@/core/arrays';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeNoOffersSection } from '../makeSpeedCards';
import { makeSpeedChoices } from './makeSpeedChoices';

function useScreenContent(
  subscriptionId: string,
  navigation: ScreenProps<'ChangeInternetSpeedScreen'>['navigation'],
) {
  const offers = useGetAllOffersForSubscription(subscriptionId);
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  const content: ScreenSection[] = offers.data
    ? makeSpeedChoices(offers.data.existingTechOffers ?? [], {
        noOffers: makeNoOffersSection(offers),
        expanded,
        onToggle: (id) => setExpanded((ids) => toggleElement(ids, id)),
        onChoose: ({ offerId, meta }, type, { productId, technologyType }) =>
          navigation.navigate('ChangeInternetSpeedSummaryScreen', {
            subscriptionId,
            offerId,
            valueChain: meta.orderProperties.valueChain,
            product: { productId, type, technologyType },
          }),
      })
    : [{ data: makeMissingContent(offers, { spinnerSize: 'large' }) }];
  return { content, refetch: offers.refetch };
}

/** The choice of another speed for broadband at home. */
export function ChangeInternetSpeedScreen({
  params: { subscriptionId },
  navigation,
}: ScreenProps<'ChangeInternetSpeedScreen'>) {
  const { content, refetch } = useScreenContent(subscriptionId, navigation);
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent(content)} />;
}
