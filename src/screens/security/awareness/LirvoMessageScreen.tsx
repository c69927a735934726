import { useGetSingleMessages1 } from '@/api-client';
import { formatDate } from '@/core/dates';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';
import { makeButton, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMessageErrorCard } from './lirvoMessages';

export function LirvoMessageScreen({ params: { messageId }, navigation }: ScreenProps<'LirvoMessageScreen'>) {
  const { spacing } = useKvadra().theme;
  const height = useSafeLayoutWidth() - 4 * spacing.M;
  const hasQuiz = useFeature('featureFlagLirvoQuiz');
  const { data, isFetching, refetch } = useGetSingleMessages1(messageId);
  const quizId = data?.externalReferenceId;

  const makeContent = (): ContentItem => {
    const message = data?.simpleMessage;
    if (!message) return isFetching ? makeSpinner('loading') : makeMessageErrorCard(refetch);
    const { messageName, createdTime, body, image } = message;
    return makeScreenStack(
      [
        {
          blocks: [
            {
              type: 'titleTaglineText',
              key: 'message_title',
              props: {
                title: messageName || getString('LirvoMessageScreen:screen_title'),
                tagline: createdTime ? formatDate(createdTime) : '',
              },
            },
          ],
        },
        {
          blocks: [
            makeText('message_body', body ?? ''),
            image && {
              type: 'image',
              key: 'message_image',
              props: { source: image, contentFit: 'contain', imageStyle: { width: '100%', height } },
            },
          ],
        },
      ],
      'message',
    );
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([{ data: [makeContent()] }])}
      stickyFooter={
        hasQuiz && quizId
          ? makeButton('take_quiz', {
              label: getString('lirvo_take_quiz'),
              onPress: () => navigation.navigate('LirvoQuizScreen', { quizId }),
            })
          : undefined
      }
    />
  );
}
