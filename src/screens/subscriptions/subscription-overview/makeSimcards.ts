import type { OptionalItem } from '@/framework/content/types';
import type { AppNavigationProp } from '@/framework/navigation/types';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { describeSimcard, makeSimcardCarouselItem, sortSimcards } from '../model/sim-cards/simcardItems';
import { makeNoSimcardsCard } from '../sim-lists/makeNoSimcardsCard';
import type { SubscriptionOverview } from './useSubscriptionOverviewScreenDatasource';

/** The subscription's SIM cards, and the way to another. */
export function makeSimcards(
  { msisdn, subscription, products }: SubscriptionOverview,
  navigation: AppNavigationProp,
): OptionalItem[] {
  const { data } = subscription;
  if (!data) return [];
  const { roles, isCorporate, isPrepaid } = data;
  const content = sortSimcards(data).map((sim) => {
    const { iccId = '', msisdn: simMsisdn = '' } = sim;
    return makeSimcardCarouselItem({
      ...describeSimcard(sim, isPrepaid),
      onPress: () => navigation.navigate('SimCardOverviewScreen', { msisdn, iccId, simMsisdn }),
    });
  });
  const canOrder =
    (isCorporate || roles.includes('OWNER') || roles.includes('PAYER')) &&
    products.data?.offers?.some(({ productFamilyTag }) => productFamilyTag === 'EXTRA_SIM');
  return [
    ...(content.length
      ? [{ type: 'carousel', key: 'sim_card_carousel', props: { cardType: 'horizontal', content } } as const]
      : makeMissingContent(subscription, { none: makeNoSimcardsCard })),
    canOrder &&
      makeMenuCard({
        key: 'card_order_new_sim',
        rowKey: 'order_new_sim',
        icon: 'SimIcon',
        title: 'services_settings_order_new_sim_card',
        tagline: 'services_settings_sim_overview',
        onPress: () => navigation.navigate('SimCardOfferScreen', { msisdn }),
      }),
  ];
}
