import { useGetAllMobileSubscriptionsForUser } from '@/api-client';
import type {
  MobileSubscription,
  SubscriptionSimCard,
} from '@/api-client/services/mobile-subscription/types';
import { formatMsisdn, getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { describeSimcard, makeSimcardRow, sortSimcards } from '../model/sim-cards/simcardItems';
import { withNumber } from '../model/useNumberedSubscriptions';
import { makeNoSimcardsCard } from './makeNoSimcardsCard';

interface SimGroup {
  id: string;
  title: string;
  name: string;
  rows: ContentItem[];
  isLoading?: boolean;
}

const makeSimGroup = ({ id, title, name, rows, isLoading }: SimGroup) =>
  makeScreenStack(
    [
      {
        blocks: [
          { type: 'titleTextLarge', key: `title_${id}`, props: { title } },
          { type: 'subtitleText', key: `text_${id}`, props: { title: name } },
          ...rows,
        ],
      },
    ],
    `sub_stack${id}`,
    { canvas: true, isLoading },
  );

function makeLoadingGroup() {
  const loading = getString('generic_loading');
  const rows = ['loading_row_1', 'loading_row_2'].map((key) =>
    makeSimcardRow({ key, title: loading, msisdn: loading, subtitle: loading, isBarred: false }),
  );
  return makeSimGroup({ id: 'loading', title: loading, name: loading, rows, isLoading: true });
}

const makeSubscription = (
  subscription: MobileSubscription,
  onOpen: (msisdn: string, sim: SubscriptionSimCard) => void,
) => {
  const { msisdn, name = '', isPrepaid } = subscription;
  const rows = sortSimcards(subscription).map((sim) =>
    makeSimcardRow({ ...describeSimcard(sim, isPrepaid), onPress: () => onOpen(msisdn, sim) }),
  );
  return makeSimGroup({ id: msisdn, title: formatMsisdn(msisdn), name, rows });
};

/** The SIM cards of all subscriptions that one person uses. */
export function AllSimsOverviewScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'AllSimsOverviewScreen'>) {
  const subscriptions = useGetAllMobileSubscriptionsForUser(getPrefixForMsisdn(msisdn), {
    query: { select: withNumber },
  });
  const open = (number: string, { iccId = '', msisdn: simMsisdn = '' }: SubscriptionSimCard) =>
    navigation.navigate('SimCardOverviewScreen', { msisdn: number, iccId, simMsisdn });
  const rows = subscriptions.data?.map((subscription) => makeSubscription(subscription, open));
  return (
    <Screen
      layout="default"
      refreshHandlers={[subscriptions.refetch]}
      content={makeScreenContent([
        {
          data: rows?.length
            ? rows
            : makeMissingContent(subscriptions, { loading: [makeLoadingGroup()], none: makeNoSimcardsCard }),
        },
      ])}
    />
  );
}
