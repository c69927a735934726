import type { MessageWrapper } from '@/api-client/services/message-center-user-proxy/types';
import { getString } from '@/core/texts/getString';
import { makeCard, makeSpinner } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMessageErrorCard } from './lirvoMessages';
import type { useLirvoArchive } from './useLirvoArchive';

interface ArchiveActions {
  openMessage: (messageId: string) => void;
  /** Missing where there are no quizzes. */
  openQuiz?: (quizId: string) => void;
}

function makeArchivedMessage(
  { simpleMessageWrapperId, externalReferenceId, simpleMessage }: MessageWrapper,
  index: number,
  { openMessage, openQuiz }: ArchiveActions,
): ContentItem {
  const { messageIdentifier, messageName, body, image } = simpleMessage;
  const key = `${simpleMessageWrapperId}_${index}`;
  const hasQuiz = openQuiz && externalReferenceId;
  return makeScreenStack(
    [
      {
        fillWholeSlotWidth: true,
        fillWholeSlotHeight: true,
        blocks: [image && { type: 'heroImage', key: `${key}_image`, props: { source: image } }],
      },
      {
        blocks: [
          messageName && { type: 'titleText', key: `${key}_title`, props: { title: messageName } },
          {
            type: 'text',
            key: `${key}_body`,
            props: {
              color: 'text-neutral-primary',
              size: 'S',
              weight: 'Light',
              textProps: { numberOfLines: 10, ellipsizeMode: 'tail' },
              children: body || ' ',
            },
          },
          messageIdentifier && {
            type: 'filledButtonBlock',
            key: `${key}_buttons`,
            props: {
              primaryTitle: getString('generic_read'),
              primaryOnPress: () => openMessage(messageIdentifier),
              ...(hasQuiz && {
                secondaryTitle: getString('generic_quiz'),
                secondaryOnPress: () => openQuiz(externalReferenceId),
              }),
            },
          },
        ],
      },
    ],
    key,
  );
}

const placeholder = makeCard('loading_message', [{ type: 'titleText', key: 'loading_title', props: {} }]);

export function makeLirvoAllMessagesSections(
  archive: ReturnType<typeof useLirvoArchive>,
  actions: ArchiveActions,
): ScreenSection[] {
  const { messages, answer, isLoadingMore, hasFailedToLoadMore, loadMore, onEndReached } = archive;
  const { state, say } = checkNone(answer);
  const errorCard = state === 'unread' && makeMessageErrorCard(answer.refetch);
  if (!messages.length && errorCard) return [{ data: [errorCard] }];
  if (!messages.length && say)
    return [
      {
        data: [
          {
            type: 'subtitleText',
            key: 'no_messages',
            props: { title: say('LirvoArchiveScreen:no_messages') },
          },
        ],
      },
    ];
  const cards = messages.map((message, index) => makeArchivedMessage(message, index, actions));
  const last: OptionalItem[] = [
    isLoadingMore && makeSpinner('loading_more', 'large'),
    hasFailedToLoadMore && makeMessageErrorCard(loadMore),
  ];
  return [
    {
      title: getString('generic_archive'),
      data: [
        {
          type: 'carousel',
          key: 'messages',
          props: {
            cardType: 'vertical',
            isLoading: !cards.length,
            content: cards.length ? [...cards, ...last] : [placeholder],
            onEndReached,
          },
        },
        // After a failed refresh, the newest messages may be missing.
        !hasFailedToLoadMore && errorCard,
      ],
    },
  ];
}
