import { useGetMobileSubscription } from '@/api-client';
import type {
  MobileSubscription,
  SubscriptionSimCard,
} from '@/api-client/services/mobile-subscription/types';
import { formatMsisdn, getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { useGlobalPadding, useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';
import { useFontScale } from '@/design-system/theme/system';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { CarouselProps, ContentItem, OptionalItem, StackSlot } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { describeSimcard, makeSimcardCarouselItem, sortSimcards } from '../model/sim-cards/simcardItems';
import { makeNoSimcardsCard } from './makeNoSimcardsCard';

const makeRow = (key: string, content: ContentItem[], options?: Partial<CarouselProps>): ContentItem => ({
  type: 'carousel',
  key,
  props: { cardType: 'horizontal', content, ...options } as CarouselProps,
});

/** Two cards side by side, which fill the screen's width; nothing where the text is too large for that. */
function usePair() {
  const defaultItemWidth = Math.min(useSafeLayoutWidth() / 2 - 1.5 * useGlobalPadding(), 200);
  if (useFontScale() >= 1.4) return undefined;
  return { disableScrolling: true, forceDefaultItemWidth: true, defaultItemWidth } as const;
}
type Pair = ReturnType<typeof usePair>;

function makeCarousels(
  subscription: Pick<MobileSubscription, 'simcards' | 'isPrepaid'>,
  pair: Pair,
  onOpen: (sim: SubscriptionSimCard) => void,
): OptionalItem[] {
  const cards = sortSimcards(subscription).map((sim) =>
    makeSimcardCarouselItem({
      ...describeSimcard(sim, subscription.isPrepaid),
      switchInfoOrder: true,
      onPress: () => onOpen(sim),
    }),
  );
  if (!pair || !cards.length) return cards;
  const others = cards.slice(2);
  return [
    makeRow('sim_row_1', cards.slice(0, 2), pair),
    others.length && makeRow('sim_row_2', others, others.length < 3 ? pair : undefined),
  ];
}

const makeLoadingCarousel = (pair: Pair) =>
  makeRow(
    'sim_row_loading',
    ['loading_key_1', 'loading_key_2'].map((key) =>
      makeSimcardCarouselItem({
        key,
        title: getString('generic_loading'),
        msisdn: getString('generic_loading'),
        isBarred: false,
      }),
    ),
    { ...pair, isLoading: true },
  );

const makeShortcut = (key: string, text: TextKey, icon: UIIconName, onPress: () => void): StackSlot => ({
  blocks: [{ type: 'linkGroupItem', key, props: { icon, text: getString(text), onPress } }],
});

/** The SIM cards of one subscription. */
export function AllSubscriptionSimsOverviewScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'AllSubscriptionSimsOverviewScreen'>) {
  const subscription = useGetMobileSubscription(getPrefixForMsisdn(msisdn));
  const open = ({ iccId = '', msisdn: simMsisdn = '' }: SubscriptionSimCard) =>
    navigation.navigate('SimCardOverviewScreen', { msisdn, iccId, simMsisdn });
  const pair = usePair();
  const { data, error, refetch } = subscription;
  const isLoading = !data && !error;
  const cards = data ? makeCarousels(data, pair, open) : [];
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        {
          key: 'sims',
          title: formatMsisdn(msisdn),
          isLoading,
          data: [
            (data?.name || isLoading) && {
              type: 'text',
              key: 'subscription_name',
              props: { children: data?.name ?? '' },
            },
            ...(cards.length
              ? cards
              : makeMissingContent(subscription, {
                  loading: [makeLoadingCarousel(pair)],
                  none: makeNoSimcardsCard,
                })),
          ],
        },
        {
          key: 'manage',
          title: getString('device_overview_manage_sims'),
          data: [
            makeScreenStack(
              [
                makeShortcut('shortcut_order_sim', 'SimCardOverviewScreen:order_sim', 'PlusIcon', () =>
                  navigation.navigate('SimCardOfferScreen', { msisdn }),
                ),
                makeShortcut(
                  'shortcut_view_all_sim',
                  'SimCardOverviewScreen:view_all_sim_cards',
                  'SimIcon',
                  () => navigation.navigate('AllSimsOverviewScreen', { msisdn }),
                ),
              ],
              'sim_actions',
              { canvas: true },
            ),
          ],
        },
      ])}
    />
  );
}
