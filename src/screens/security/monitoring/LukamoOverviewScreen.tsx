import { useGetAllLeakedAssets, useGetAssets, useGetLeakedAssetsByDomain, useStatus } from '@/api-client';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeShortcutList } from '@/screens/shared/cards/makeShortcutList';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent, makeRefreshErrorCard } from '@/screens/shared/reading/makeMissingContent';
import { useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { useReadErrorCard } from '@/screens/shared/reading/useReadErrorCard';
import { makeNewBreachCard } from '../model/status/makeNewBreachCard';
import { getMatchIds, hasLeaks, makeCompromisedAssetCard } from './breachCards';

/** The leaked data that belongs to the customer's e-mail addresses. */
export function LukamoOverviewScreen({
  navigation,
}: Pick<ScreenProps<'LukamoOverviewScreen'>, 'navigation'>) {
  const newBreaches = useGetLeakedAssetsByDomain({ read: false });
  const archived = useGetLeakedAssetsByDomain({ read: true });
  const all = useGetAllLeakedAssets();
  // The customer may be back within seconds from the e-mail that verifies an address.
  const addresses = useGetAssets({ query: { staleTime: 0 } });
  const status = useStatus({ query: { staleTime: 0 } });
  const openLink = useLinkOpener();
  const makeReadErrorCard = useReadErrorCard();

  const refetch = () =>
    Promise.all([newBreaches, archived, all, status, addresses].map((query) => query.refetch()));
  useKeepFresh(refetch);
  // The whole page comes from one service, so other reads have probably failed too. Any retry repeats them all.
  const makeErrorCard: typeof makeReadErrorCard = (error, _retry, card) =>
    makeReadErrorCard(error, refetch, card);
  const openNewBreaches = () => navigation.navigate('LukamoNewBreachesOverviewScreen');
  const openArchive = () => navigation.navigate('LukamoArchivedBreachesScreen');
  const breaches = [all, newBreaches, archived];
  const hasAnyLeaks = breaches.some(({ data }) => data && hasLeaks(data));
  const openOlderBreaches = () => {
    const { say } = checkNone(breaches, { isGoodNews: true });
    // After a failed read the archive screen shows the error.
    if (hasAnyLeaks || !say) openArchive();
    else
      navigation.navigate('FeedbackScreen', {
        status: 'success',
        title: say('lukamo_no_breaches_title'),
        description: say('lukamo_no_leaks_tagline'),
        primaryButtonLabel: getString('generic_back'),
        nextScreen: 'LukamoOverviewScreen',
      });
  };

  const makeLeaks = (): OptionalItem[] => {
    // Without the new breaches nobody knows which leaks are new.
    const needed = [all, newBreaches];
    if (!all.data || !newBreaches.data) return makeMissingContent(needed, { makeErrorCard });
    const { assets } = all.data;
    const unreadMatchIds = getMatchIds(newBreaches.data);
    const listed = new Set(assets.flatMap(({ matchIds = [] }) => matchIds));
    const hasUnlisted = [...unreadMatchIds].some((id) => !listed.has(id));
    const cards = [
      ...(hasUnlisted ? [makeNewBreachCard(openNewBreaches)] : []),
      ...assets.map((asset, index) =>
        makeCompromisedAssetCard(asset, `leak_${index}`, unreadMatchIds, { openNewBreaches, openArchive }),
      ),
    ];
    // What is listed may be out of date, and a leak that looks like an old one may be new.
    if (cards.length) return [...cards, makeRefreshErrorCard(needed, { makeErrorCard })];
    const answers = [...breaches, addresses];
    // Without a verified address nobody looks for leaks.
    const seemsSafe = !hasAnyLeaks && addresses.data?.some(({ verified }) => verified);
    if (!seemsSafe && checkNone(answers, { isGoodNews: true }).say) return [];
    return makeMissingContent(answers, {
      none: (say) =>
        makeFeedbackCard(
          say('lukamo_no_breaches_title'),
          say('lukamo_no_leaks_related_to_emails_tagline'),
          'success',
        ),
      isGoodNews: true,
      makeErrorCard,
    });
  };

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        {
          key: 'about',
          data: [
            makeText('body', getString('lukamo_body')),
            {
              type: 'canvasButtonDynamic',
              key: 'add_email',
              props: {
                type: 'secondary',
                alignment: 'left',
                label: getString('nuvelId_add_email'),
                onPress: () => navigation.navigate('LukamoAddMonitoredEmailScreen'),
              },
            },
          ],
        },
        {
          title: getString('lukamo_leaks_section_title'),
          data: [
            status.data?.hasUnverifiedAssets &&
              makeText('verify_email', getString('lukamo_verify_email_description')),
            ...makeLeaks(),
          ],
        },
        {
          title: getString('lukamo_shortcut_title'),
          data: [
            makeShortcutList([
              { title: getString('lukamo_shortcut_read_alerts'), onPress: openOlderBreaches },
              {
                title: getString('lukamo_manage_email_addresses_button_title'),
                onPress: () => navigation.navigate('LukamoManageEmailAddressesScreen'),
              },
              {
                title: getString('lukamo_shortcut_read_more'),
                onPress: () => openLink(remoteText('URLLukamo')),
                external: true,
              },
            ]),
          ],
        },
      ])}
    />
  );
}
