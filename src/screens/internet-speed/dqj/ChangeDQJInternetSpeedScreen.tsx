import { useGetMyAlternativeSubscriptionProducts } from '@/api-client';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeNoOffersSection } from '../makeSpeedCards';
import { listProducts } from './alternativeProducts';
import { makeAlternativesContent } from './makeAlternativesContent';

/** The choice of another speed for broadband of the newer platform. */
export function ChangeDQJInternetSpeedScreen({
  params: { subscriptionId },
  navigation,
}: ScreenProps<'ChangeDQJInternetSpeedScreen'>) {
  const alternatives = useGetMyAlternativeSubscriptionProducts('BROADBAND', Number(subscriptionId));
  const { data, refetch } = alternatives;
  const makeContent = (): ScreenSection[] => {
    if (data)
      return makeAlternativesContent(
        listProducts(data),
        makeNoOffersSection(alternatives),
        () => navigation.navigate('ChangeDQJInternetSpeedBottomSheetScreen'),
        (productOfferId) =>
          navigation.navigate('ChangeDQJInternetSpeedSummaryScreen', { subscriptionId, productOfferId }),
      );
    return [{ data: makeMissingContent(alternatives, { spinnerSize: 'large' }) }];
  };
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent(makeContent())} />;
}
