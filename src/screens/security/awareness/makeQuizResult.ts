import emptyStreaks from '@assets/security/emptyStreaks.svg';
import streaks from '@assets/security/streaks.svg';
import type { QuizAnswerResult } from '@/api-client/services/radiroduz-quiz/types';
import { isSameId } from '@/core/isSameId';
import { getString, type TextKey } from '@/core/texts/getString';
import type { TextProps } from '@/design-system/components/Text';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import type { ContentItem, ScreenSection, StackItem } from '@/framework/content/types';
import { getLirvoStreaks } from '../model/lirvo/getLirvoStreaks';
import { makeStreakImage } from './makeStreakImage';

/** A reward for the streak alone doesn't mean that the quiz is passed. */
const getIsQuizPassed = (rewards: QuizAnswerResult['newRewards'], quizId: string): boolean =>
  !!rewards?.some((reward) => isSameId(reward.quizId, quizId) && reward.reward === 'PASS');

const heading = { size: 'L', weight: 'Bold' } as const;
const small = { size: 'S', weight: 'Light' } as const;
const faint = { ...small, color: 'text-neutral-tertiary' } as const;

type Line = [look: TextProps, text: string];

const makeLines = (key: string, ...lines: [upper: Line, lower: Line]): StackItem =>
  makeGroup(
    key,
    lines.map(
      ([look, children], index): ContentItem => ({
        type: 'text',
        key: `${key}_${index}`,
        separatorSize: 'None',
        props: { ...look, alignment: 'center', children },
      }),
    ),
  );

interface QuizResult extends QuizAnswerResult {
  quizId: string;
  correctAnswers: number;
  totalQuestions: number;
}

const makeVerdict = (title: TextKey, text: TextKey) => {
  // The page's main heading for screen readers: the title in the header only says that it is about a quiz.
  const pageTitle = { ...heading, textProps: { role: 'heading', 'aria-level': 1 } as object };
  return makeLines('verdict', [pageTitle, getString(title)], [small, getString(text)]);
};

/** The result of a quiz. The service decides whether it is passed; the number of right answers is only shown. */
export function makeQuizResultSections(result: QuizResult, imageSize: number): ScreenSection[] {
  const { quizId, newRewards, streakableQuiz, userProfile, correctAnswers, totalQuestions } = result;
  const isPassed = getIsQuizPassed(newRewards, quizId);
  const score = makeLines(
    'score',
    [faint, getString('lirvoQuiz_yourScore')],
    [
      heading,
      getString('generic_partOfWholeCorrect__format', { part: correctAnswers, whole: totalQuestions }),
    ],
  );
  const inSections = (...items: ContentItem[]): ScreenSection[] =>
    items.map((item) => ({ key: item.key, data: [item] }));

  if (!streakableQuiz) {
    const icon: ContentItem = {
      type: 'circleIconFeedback',
      key: 'verdict_icon',
      props: { size: 'S', status: isPassed ? 'success' : 'error' },
    };
    const verdict = isPassed
      ? makeVerdict('generic_great_job', 'nonstreakable_success_body')
      : makeVerdict('lirvoQuiz_almost_there', 'lirvoQuiz_some_incorrect');
    return inSections(icon, verdict, score);
  }
  if (!isPassed)
    return inSections(
      makeStreakImage(emptyStreaks, imageSize),
      makeVerdict('lirvoQuiz_almost', 'lirvoQuiz_tryAgainExplanation'),
      score,
    );
  const streak = getLirvoStreaks(userProfile);
  return inSections(
    makeStreakImage(streaks, imageSize),
    makeVerdict('generic_bravo', 'lirvoQuiz_allCorrectExplanation'),
    ...(streak ? [makeLines('streak', [faint, getString('generic_streak')], [heading, String(streak)])] : []),
  );
}

export function makeQuizResultFooter(
  { quizId, newRewards, streakableQuiz }: QuizResult,
  { onClose, onRetry }: { onClose: () => void; onRetry: () => void },
): StackItem {
  const button = (type: 'primary' | 'tertiary', label: TextKey, onPress: () => void): ContentItem =>
    makeButton(`${type}_button`, { type, label: getString(label), onPress });
  const later = streakableQuiz ? 'generic_try_again_later' : 'generic_i_will_try_again_later';
  const blocks = getIsQuizPassed(newRewards, quizId)
    ? [button('primary', 'generic_close', onClose)]
    : [button('primary', 'generic_try_again', onRetry), button('tertiary', later, onClose)];
  return makeGroup('quiz_result_footer', blocks);
}
