import streaks from '@assets/security/streaks.svg';
import type { ChallengeAnswer, Quiz, QuizChallenge } from '@/api-client/services/radiroduz-quiz/types';
import { getString } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection, StackState } from '@/framework/content/types';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { isRight, type QuizProgress } from './quizProgress';

function makeOption(
  challenge: QuizChallenge,
  { optionId, answer }: QuizChallenge['options'][number],
  { display, selectedAnswer }: QuizProgress,
  onPick: (answer: ChallengeAnswer) => void,
): ContentItem {
  const selected = selectedAnswer?.selectedOption === optionId;
  const isRevealed = selected && display === 'revealAnswer';
  const isWrong = isRevealed && !isRight(challenge, selectedAnswer);
  const revealed: StackState = isWrong ? 'critical' : 'success';
  const onPress = () => onPick({ challengeId: challenge.challengeId, selectedOption: optionId });
  return makeScreenStack(
    [
      {
        onPress,
        accessibilityRole: 'none',
        blocks: [
          {
            type: 'radioButtonItem',
            key: `option_${optionId}`,
            props: { description: answer, selected, error: isWrong, onPress },
          },
          // Says in words what the colours show, also to screen readers.
          isRevealed && {
            type: 'feedback',
            key: `verdict_${optionId}`,
            props: {
              description: getString(isWrong ? 'lirvoQuiz_almost' : 'generic_great_job'),
              state: isWrong ? 'critical' : 'success',
            },
          },
        ],
      },
    ],
    // Option ids may repeat in the next question. With the question's id in the key, the focus doesn't stay on an old
    // option.
    `${challenge.challengeId}_${optionId}`,
    selected ? { state: isRevealed ? revealed : 'info' } : undefined,
  );
}

/** One question at a time. Only what was picked changes its look, so that a wrong answer doesn't give away the right one. */
export function makeQuizSections(
  { challenges }: Quiz,
  progress: QuizProgress,
  onPick: (answer: ChallengeAnswer) => void,
): ScreenSection[] {
  const { currentQuestionIdx, display } = progress;
  const challenge = challenges[currentQuestionIdx];
  const answered = currentQuestionIdx + Number(display === 'revealAnswer');
  const bar: ContentItem = {
    type: 'progressIndicator',
    key: 'quiz_progress',
    props: {
      variant: 'default',
      progress: challenges.length ? answered / challenges.length : 0,
      trailingIcon: { type: 'graphic', imgSrc: streaks, size: '3XL' },
    },
  };
  if (!challenge) {
    const error = makeErrorCard(getString('generic_error_message'), getString('lirvoQuiz_genericQuizError'));
    return [{ key: 'question', data: [bar, error] }];
  }
  const header = makeGroup('question_header', [
    {
      type: 'infoText',
      key: 'question_number',
      separatorSize: 'None',
      props: {
        info: getString('lirvoQuizQuestionProgress__format', {
          part: currentQuestionIdx + 1,
          whole: challenges.length,
        }),
      },
    },
    { type: 'titleTextLarge', key: 'question', props: { title: challenge.question } },
  ]);
  return [
    { key: 'question', data: [bar, header] },
    {
      key: 'options',
      data: challenge.options.map((option) => makeOption(challenge, option, progress, onPick)),
    },
  ];
}
