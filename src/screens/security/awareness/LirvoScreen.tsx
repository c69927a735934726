import streaks from '@assets/security/streaks.svg';
import { useGetMessages2 } from '@/api-client';
import { useGetUserById1 } from '@/api-client/second';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeGroup, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { getLirvoStreaks } from '../model/lirvo/getLirvoStreaks';
import { useRefreshLirvoStatus, useToggleLirvo } from '../model/lirvo/useToggleLirvo';
import { lirvoSource, makeMessageCard, makeMessageErrorCard, makeMessageSlot } from './lirvoMessages';
import { makeNotificationCards } from './makeNotificationCards';
import { makeStreakImage } from './makeStreakImage';

/** A number's security messages: the latest, a link to all of them, and whether they come as text messages. */
export function LirvoScreen({ params: { msisdn }, navigation }: ScreenProps<'LirvoScreen'>) {
  const { spacing } = useKvadra().theme;
  const hasQuiz = useFeature('featureFlagLirvoQuiz');
  const openLink = useTrustedLinkOpener();
  const profile = useGetUserById1({ query: { enabled: hasQuiz } });
  const latest = useGetMessages2({ ...lirvoSource, page: 0, sizePerPage: 1, msisdn });
  const refreshStatus = useRefreshLirvoStatus(getPrefixForMsisdn(msisdn), true);
  const notificationCards = makeNotificationCards(useToggleLirvo(msisdn, true));

  const openMessage = (messageId: string) => navigation.navigate('LirvoMessageScreen', { messageId });
  const message = latest.data?.[0]?.simpleMessage;
  const hasFailed = !latest.data && !!latest.error;
  const archive: ContentItem[] = hasFailed
    ? [
        { type: 'subtitleText', key: 'messages_title', props: { title: getString('generic_messages') } },
        makeMessageErrorCard(latest.refetch),
      ]
    : [
        {
          type: 'canvasButtonFixed',
          key: 'all_messages',
          props: {
            type: 'tertiary',
            label: getString('lirvo_overview_all_messages_button_title'),
            onPress: () => navigation.navigate('LirvoArchiveScreen', { msisdn }),
          },
        },
      ];

  const makeQuizSections = (): ScreenSection[] => {
    const streakCard = makeScreenStack(
      [
        {
          blocks: [
            makeStreakImage(streaks, spacing['6XL']),
            {
              type: 'overlineDisplayDetailsText',
              key: 'streak_count',
              props: {
                overline: getString('lirvo_your_streak'),
                displayText: String(getLirvoStreaks(profile.data) ?? '--'),
              },
            },
          ],
        },
        {
          onPress: () => navigation.navigate('QuizTutorialBottomSheetScreen'),
          blocks: [
            {
              type: 'descriptionIconText',
              key: 'how_it_works',
              props: {
                description: getString('generic_how_it_works'),
                icon: { type: 'icon', iconName: 'InfoCircleOutlineIcon' },
              },
            },
          ],
        },
        ...(message ? makeMessageSlot(message, openMessage) : []),
      ],
      'streak',
    );
    return [
      { key: 'streak', data: [streakCard, ...archive] },
      { key: 'notifications', data: notificationCards },
    ];
  };

  const makePlainSections = (): ScreenSection[] => {
    const readMore = makeGroup('read_more', [
      {
        type: 'canvasButtonDynamic',
        key: 'read_more',
        props: {
          type: 'tertiary',
          alignment: 'left',
          label: getString('generic_read_more'),
          onPress: () => openLink(remoteText('URLlirvoReadMore')),
        },
      },
    ]);
    const latestItems: OptionalItem[] = message
      ? [
          {
            type: 'subtitleText',
            key: 'latest_title',
            props: { title: getString('lirvo_overview_latest_message_subtitle') },
          },
          makeMessageCard(message, openMessage),
        ]
      : [latest.isPending && makeSpinner('loading')];
    return [
      {
        key: 'about',
        data: [makeText('description', getString('LirvoScreen:description')), readMore, ...notificationCards],
      },
      { key: 'latest', data: hasFailed ? [] : latestItems },
      { key: 'archive', data: archive },
    ];
  };

  return (
    <Screen
      layout="default"
      refreshHandlers={[latest.refetch, refreshStatus, ...(hasQuiz ? [profile.refetch] : [])]}
      content={makeScreenContent(hasQuiz ? makeQuizSections() : makePlainSections())}
    />
  );
}
