import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useGetQuiz, useGetQuizById } from '@/api-client';
import type { Quiz } from '@/api-client/services/radiroduz-quiz/types';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import { getGenericErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { showDialog } from '@/platform/dialog';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeQuizSections } from './makeQuizSections';
import { goOn, pick, quizStart, shuffleOptions } from './quizProgress';

/** Milliseconds before an answer is revealed, and again before the next question. */
const pause = 1000;

function useQuizData(quizId: string | undefined) {
  const current = useGetQuiz({ query: { enabled: !quizId } });
  const named = useGetQuizById(quizId);
  return quizId ? named : current;
}

/** The quiz of a security message, or the service's current one. */
export function LirvoQuizScreen({ params: { quizId }, navigation }: ScreenProps<'LirvoQuizScreen'>) {
  const quiz = useQuizData(quizId);
  if (quiz.data?.quizId) return <QuizContent quizData={quiz.data} navigation={navigation} />;
  const section: ScreenSection =
    quiz.data === undefined
      ? { data: makeMissingContent(quiz, { spinnerSize: 'large' }) }
      : { data: [getGenericErrorCard()] };
  return <Screen layout="default" content={makeScreenContent([section])} />;
}

function QuizContent({
  quizData,
  navigation,
}: { quizData: Quiz } & Pick<ScreenProps<'LirvoQuizScreen'>, 'navigation'>) {
  // Kept for the whole attempt: a quiz that is read again mustn't change its order under the user.
  const [quiz] = useState(() => shuffleOptions(quizData));
  const [progress, setProgress] = useState(quizStart);
  const { isQuizComplete, correctAnswers, answers } = progress;
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    if (!progress.selectedAnswer || progress.isQuizComplete) return;
    const timer = setTimeout(() => setProgress(goOn(progress, quiz)), pause);
    return () => clearTimeout(timer);
  }, [progress, quiz]);

  usePreventRemove(!isQuizComplete, ({ data }) => {
    setIsLeaving(true);
    showDialog(getString('lirvoQuiz_exitQuiz'), getString('lirvoQuiz_exitQuizBody'), [
      {
        text: getString('generic_exit'),
        style: 'destructive',
        onPress: () => navigation.dispatch(data.action),
      },
      // As the cancel button, it is also what Escape and the back key do.
      {
        text: getString('generic_stay'),
        style: 'cancel',
        isPreferred: true,
        onPress: () => setIsLeaving(false),
      },
    ]);
  });

  // Not while the dialog about leaving is open: it says that the answers won't be saved, but the results page sends
  // them.
  useMoveOn(isQuizComplete === true && !isLeaving, () =>
    navigation.replace('LirvoQuizResultsScreen', {
      quizId: quiz.quizId,
      correctAnswers,
      totalQuestions: quiz.challenges.length,
      answers,
    }),
  );
  return (
    <Screen
      layout="default"
      content={makeScreenContent(
        makeQuizSections(quiz, progress, (answer) => setProgress((current) => pick(current, answer))),
      )}
    />
  );
}
