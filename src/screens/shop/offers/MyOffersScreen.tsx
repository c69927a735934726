import { useEffect, useEffectEvent } from 'react';
import { trackSalesTipIsPressed, trackSalesTipsArePresented } from '@/access/analytics/events';
import { useGetLoggedInCustomer } from '@/api-client';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { useCurrentTrackingIdentifier } from '@/framework/navigation/tracking';
import { makeOffersContent } from './makeOffersContent';
import { type Offer, parseResponseString } from './parseResponseString';
import { useOffers } from './useOffers';

/** The personal offers that the customer has got from the operator. */
export function MyOffersScreen() {
  const answer = useOffers();
  const { data, refetch } = answer;
  const { data: customer } = useGetLoggedInCustomer();
  const analyticsService = useAnalyticsService();
  const openLink = useLinkOpener();
  const pageName = useCurrentTrackingIdentifier() ?? '';
  const document = parseResponseString(data);
  const offers = (document?.offers ?? []).flatMap(({ dialogues }) => dialogues);

  const trackOffers = useEffectEvent(() => {
    const tips = offers.map(({ title, id }) => ({ name: title, id }));
    if (tips.length) trackSalesTipsArePresented(pageName, tips, analyticsService);
  });
  // Tracks once for each set of offers, not for each read.
  const offersText = data?.outputs?.[0]?.value;
  useEffect(() => {
    if (offersText) trackOffers();
  }, [offersText]);

  const openOffer = ({ title, id, CTALink }: Offer) => {
    if (!CTALink) return;
    openLink(CTALink);
    trackSalesTipIsPressed({
      page_name: pageName,
      tip_name: title,
      tip_id: id,
      tip_url: CTALink,
      analyticsService,
    });
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeOffersContent({ document, answer, firstName: customer?.firstName, onPress: openOffer })}
    />
  );
}
