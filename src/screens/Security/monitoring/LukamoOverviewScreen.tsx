import { useGetAllLeakedAssets, useGetAssets, useGetLeakedAssetsByDomain, useStatus } from '@/api-client';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import { makeShortcutList } from '@/screens/shared/makeShortcutList';
import { joinFreshness, joinReads } from '@/screens/shared/queryState';
import { useFollowNews } from '@/screens/shared/useFollowNews';
import { useReadErrorCard } from '@/screens/shared/useReadErrorCard';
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
  const makeErrorCard = useReadErrorCard();

  const refetch = () =>
    Promise.all([newBreaches, archived, all, status, addresses].map((query) => query.refetch()));
  useFollowNews(refetch);
  const openNewBreaches = () => navigation.navigate('LukamoNewBreachesOverviewScreen');
  const openArchive = () => navigation.navigate('LukamoArchivedBreachesScreen');
  const breaches = [all, newBreaches, archived];
  const hasNothingLeaked = () =>
    joinFreshness(breaches).freshness === 'current' && breaches.every(({ data }) => data && !hasLeaks(data));
  const openOlderBreaches = () => {
    // After a failed read the archive screen shows the error.
    if (!hasNothingLeaked()) openArchive();
    else
      navigation.navigate('FeedbackScreen', {
        status: 'success',
        title: getString('lukamo_no_breaches_title'),
        description: getString('lukamo_no_leaks_tagline'),
        primaryButtonLabel: getString('generic_back'),
        nextScreen: 'LukamoOverviewScreen',
      });
  };

  // Without the new breaches nobody knows which leaks are new.
  const leaks = joinReads([all, newBreaches], ({ assets }, unread) => ({
    assets,
    unreadMatchIds: getMatchIds(unread),
  }));
  const makeLeaks = (): ContentItem[] => {
    if (!leaks.data) return makeMissingContent(leaks, { makeErrorCard });
    const { assets, unreadMatchIds } = leaks.data;
    const shown = new Set(assets.flatMap(({ matchIds = [] }) => matchIds));
    const cards = [
      ...([...unreadMatchIds].every((id) => shown.has(id)) ? [] : [makeNewBreachCard(openNewBreaches)]),
      ...assets.map((asset, index) =>
        makeCompromisedAssetCard(asset, `leak_${index}`, unreadMatchIds, { openNewBreaches, openArchive }),
      ),
    ];
    if (cards.length) {
      // What is listed may be out of date, and a leak that looks like an old one may be new.
      const { freshness, error } = joinFreshness([all, newBreaches]);
      return freshness === 'unread' ? [...cards, makeErrorCard(error, refetch)] : cards;
    }
    const { freshness, error } = joinFreshness([...breaches, addresses]);
    if (freshness !== 'current') return makeMissingContent({ error, refetch }, { makeErrorCard });
    if (!hasNothingLeaked() || !addresses.data?.some(({ verified }) => verified)) return [];
    return [
      makeFeedbackCard(
        getString('lukamo_no_breaches_title'),
        getString('lukamo_no_leaks_related_to_emails_tagline'),
        'success',
      ),
    ];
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
