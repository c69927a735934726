import { acknowledgeMatch, useGetLeakedAssetsByDomain } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { showDialog } from '@/platform/dialog';
import { useSendAndMoveOn } from '@/screens/shared/changing/useSendAndMoveOn';
import { makeMissingContent, makeRefreshErrorCard } from '@/screens/shared/reading/makeMissingContent';
import { useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { useReadErrorCard } from '@/screens/shared/reading/useReadErrorCard';
import { makeNoAlertsCard } from '../model/status/makeNoAlertsCard';
import { archiveLeaksOptimistically } from './updateMonitoringOptimistically';
import { useDomainBreachCards } from './useDomainBreachCards';

/** Sites from which the customer's data has leaked, except those that the customer has archived. */
export function LukamoNewBreachesOverviewScreen({
  navigation,
}: Pick<ScreenProps<'LukamoNewBreachesOverviewScreen'>, 'navigation'>) {
  const breaches = useGetLeakedAssetsByDomain({ read: false });
  const { data } = breaches;
  useKeepFresh(breaches.refetch);
  const cards = useDomainBreachCards(data, { areExpandedAtFirst: true });
  const makeErrorCard = useReadErrorCard();
  const title = getString('lukamo_archive_success_title');
  const description = getString('lukamo_archive_success_description');
  const { isBusy, run } = useSendAndMoveOn('leaks', ['ru-ruriv'], {
    moveOn: () =>
      navigation.replace('FeedbackScreen', {
        status: 'success',
        title,
        screenTitle: getString('lukamo_archive_success_screen_title'),
        description,
        primaryButtonLabel: getString('generic_close'),
        nextScreen: 'LukamoOverviewScreen',
      }),
    describe: () => [title, description],
  });
  const { assets = [], domains = [] } = data ?? {};
  const matchIds = [...new Set([...assets, ...domains].flatMap(({ matchIds = [] }) => matchIds))];
  const hasBreaches = cards.length > 0 || matchIds.length > 0;

  const archive = () =>
    run({
      send: () => acknowledgeMatch({ matchIds, isRead: true }),
      followUp: (queryClient) => data && archiveLeaksOptimistically(queryClient, data, matchIds),
    });
  const confirm = () =>
    showDialog(
      getString('lukamo_archive_confirmation_title'),
      getString('lukamo_archive_confirmation_description'),
      [
        { text: getString('generic_cancel'), style: 'cancel' },
        { text: getString('lukamo_archive_confirmation_button'), onPress: archive },
      ],
    );

  const makeBreaches = (): OptionalItem[] => {
    if (!hasBreaches)
      return makeMissingContent(breaches, {
        none: makeNoAlertsCard,
        isGoodNews: true,
        makeErrorCard,
        spinnerSize: 'large',
      });
    return [
      ...cards,
      makeRefreshErrorCard(breaches, { makeErrorCard }),
      {
        type: 'canvasButtonDynamic',
        key: 'archive',
        props: {
          type: 'secondary',
          alignment: 'left',
          label: getString('lukamo_archive_button_title'),
          disabled: isBusy || !matchIds.length,
          onPress: confirm,
        },
      },
    ];
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'about',
          data: hasBreaches ? [makeText('description', getString('lukamo_new_breaches_description'))] : [],
        },
        { key: 'breaches', data: makeBreaches() },
      ])}
    />
  );
}
