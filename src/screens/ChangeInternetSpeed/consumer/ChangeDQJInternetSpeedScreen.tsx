import { useGetMyAlternativeSubscriptionProducts } from '@/api-client';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { makeWaitingSection } from '../makeSpeedCards';
import { listProducts } from './alternativeProducts';
import { makeAlternativesContent } from './makeAlternativesContent';

/** The choice of another speed for broadband of the newer platform. */
export function ChangeDQJInternetSpeedScreen({
  params: { subscriptionId },
  navigation,
}: ScreenProps<'ChangeDQJInternetSpeedScreen'>) {
  const { data, error, refetch } = useGetMyAlternativeSubscriptionProducts(
    'BROADBAND',
    Number(subscriptionId),
  );
  const makeContent = (): ScreenSection[] => {
    if (data)
      return makeAlternativesContent(
        listProducts(data),
        () => navigation.navigate('ChangeDQJInternetSpeedBottomSheetScreen'),
        (productOfferId) =>
          navigation.navigate('ChangeDQJInternetSpeedSummaryScreen', { subscriptionId, productOfferId }),
      );
    if (!error) return [makeWaitingSection()];
    const card = makeReadErrorCard(error, refetch, { key: 'error_retry_card' });
    return [{ type: 'blank', key: 'error', data: [card] }];
  };
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent(makeContent())} />;
}
