import { useFeature } from '@/core/remote-config/useFeature';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeLirvoAllMessagesSections } from './makeLirvoAllMessagesSections';
import { useLirvoArchive } from './useLirvoArchive';

export function LirvoArchiveScreen({ params: { msisdn }, navigation }: ScreenProps<'LirvoArchiveScreen'>) {
  const hasQuiz = useFeature('featureFlagLirvoQuiz');
  const archive = useLirvoArchive(msisdn);
  return (
    <Screen
      layout="default"
      refreshHandlers={[archive.answer.refetch]}
      content={makeScreenContent(
        makeLirvoAllMessagesSections(archive, {
          openMessage: (messageId) => navigation.navigate('LirvoMessageScreen', { messageId }),
          openQuiz: hasQuiz ? (quizId) => navigation.navigate('LirvoQuizScreen', { quizId }) : undefined,
        }),
      )}
    />
  );
}
