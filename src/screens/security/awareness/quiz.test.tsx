import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { RewardResponseReward } from '@/api-client/value-sets';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { LirvoQuizResultsScreen } from './LirvoQuizResultsScreen';
import { LirvoQuizScreen } from './LirvoQuizScreen';
import { isRight } from './quizProgress';

const makeChallenge = (id: string) => ({
  challengeId: id,
  question: `Question ${id}`,
  options: ['right', 'wrong', 'other'].map((answer) => ({
    optionId: `${id}-${answer}`,
    answer: `${id} ${answer}`,
    correct: answer === 'right',
  })),
});
const quiz = { quizId: 'q1', challenges: [makeChallenge('a'), makeChallenge('b')] };
const quizPath = 'GET /radiroduz-quiz/v1/quiz/q1';

describe('quiz', () => {
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  const choose = (answer: string) => fireEvent.click(screen.getByText(answer));

  test('counts only the last press within a second, and passes the answers on', async () => {
    const { visits, show } = makeTestApp({ [quizPath]: quiz });
    show(LirvoQuizScreen, { quizId: 'q1' });
    await screen.findByText('Question a');
    jest.useFakeTimers();
    choose('a right');
    pass(900);
    choose('a wrong');
    pass(900);
    choose('a right');
    pass(1000);
    // Revealed: too late for another answer.
    choose('a wrong');
    pass(1000);
    screen.getByText('Question b');
    choose('b wrong');
    pass(1000);
    expect(visits).toEqual([]);
    pass(1000);
    expect(visits).toEqual([
      [
        'LirvoQuizResultsScreen',
        {
          quizId: 'q1',
          correctAnswers: 1,
          totalQuestions: 2,
          answers: [
            { challengeId: 'a', selectedOption: 'a-right' },
            { challengeId: 'b', selectedOption: 'b-wrong' },
          ],
        },
      ],
    ]);
  });

  test('nothing is handed in while it asks whether to leave', async () => {
    const app = makeTestApp({ [quizPath]: { ...quiz, challenges: [makeChallenge('a')] } });
    app.show(LirvoQuizScreen, { quizId: 'q1' });
    await screen.findByText('Question a');
    jest.useFakeTimers();
    choose('a right');
    act(() => app.navigation.goBack());
    pass(1000);
    pass(1000);
    screen.getByText('Exit quiz?');
    expect(app.getStack()).toEqual(['ScreenBelow', 'LirvoQuizScreen']);
    choose('Stay');
    expect(app.getStack()).toEqual(['ScreenBelow', 'LirvoQuizResultsScreen']);
  });

  test('where several answers are right, each of them counts', () => {
    const [right, wrong, other] = makeChallenge('a').options;
    const challenge = { ...makeChallenge('a'), options: [right, wrong, { ...other, correct: true }] };
    const isCounted = ['a-right', 'a-wrong', 'a-other'].map((selectedOption) =>
      isRight(challenge as never, { challengeId: 'a', selectedOption }),
    );
    expect(isCounted).toEqual([true, false, true]);
  });

  test.each([
    ['without an id', { ...quiz, quizId: '' }, 'Oops, something went wrong!'],
    ['without questions', { ...quiz, challenges: [] }, 'Please restart the quiz to try again.'],
  ])('%s it says that something is wrong', async (_, answer, text) => {
    makeTestApp({ [quizPath]: answer }).show(LirvoQuizScreen, { quizId: 'q1' });
    await screen.findByText(text);
  });
});

describe('results', () => {
  const params = {
    quizId: 'q1',
    correctAnswers: 1,
    totalQuestions: 3,
    answers: [{ challengeId: 'a', selectedOption: 'a-right' }],
  };
  const path = 'POST /radiroduz-quiz/v1/quiz/answer';
  const makeResult = (streakableQuiz: boolean, ...rewards: [string | number, RewardResponseReward][]) => ({
    userProfile: { streaks: [{ type: 'LIRVO', count: 7 }] },
    newRewards: rewards.map(([quizId, reward]) => ({ quizId, reward })),
    streakableQuiz,
  });

  test.each([
    ['Bravo!', ['7'], ['1 of 3 correct'], makeResult(true, ['q1', 'PASS'])],
    ['Ooops - almost!', ['1 of 3 correct', 'Try again later'], ['7'], makeResult(true, ['q1', 'STREAK'])],
    ['Great job!', ['1 of 3 correct'], ['7'], makeResult(false, ['q1', 'PASS'])],
    ['Almost there!', ['1 of 3 correct', 'I will try again later'], ['7'], makeResult(false, ['q2', 'PASS'])],
  ])('the service decides: %s', async (title, shown, hidden, answer) => {
    const { show, writes } = makeTestApp({ [path]: answer });
    show(LirvoQuizResultsScreen, params);
    expect((await screen.findByText(title)).tagName).toBe('H1');
    for (const text of shown) screen.getByText(text);
    for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
    expect(writes).toHaveLength(1);
  });

  test('a quiz is passed, too, where the service gives its id as a number', async () => {
    const { show } = makeTestApp({ [path]: makeResult(false, [1, 'PASS']) });
    show(LirvoQuizResultsScreen, { ...params, quizId: '1' });
    await screen.findByText('Great job!');
  });

  test('a reloaded page shows the same result, without sending the answers again', async () => {
    const app = makeTestApp({ [path]: makeResult(true, ['q1', 'PASS']) });
    const { unmount } = app.show(LirvoQuizResultsScreen, params);
    await screen.findByText('Bravo!');
    const kept = app.navigation.getCurrentRoute()?.params as typeof params;
    unmount();
    app.show(LirvoQuizResultsScreen, kept);
    await screen.findByText('Bravo!');
    expect(app.writes).toHaveLength(1);
  });

  test('a page that is left while it sends and opened again sends nothing more, and closes afterwards', async () => {
    let answer = (_: unknown) => {};
    const app = makeTestApp({ [path]: () => new Promise((resolve) => (answer = resolve)) });
    app.show(LirvoQuizResultsScreen, params, { key: 'result' }).unmount();
    app.show(LirvoQuizResultsScreen, params, { key: 'result', below: [{ name: 'LirvoScreen' }] });
    expect(app.getStack()).toEqual(['LirvoScreen', 'LirvoQuizResultsScreen']);
    await waitFor(() => expect(app.writes).toHaveLength(1));
    act(() => app.navigation.navigate('Shop'));
    await act(async () => answer(makeResult(true, ['q1', 'PASS'])));
    expect(screen.queryByText('Could not submit quiz')).toBeNull();
    act(() => app.navigation.goBack());
    await waitFor(() => expect(app.getStack()).toEqual(['LirvoScreen']));
    expect(app.writes).toHaveLength(1);
  });

  test('a second attempt is sent while the first is still on its way', async () => {
    const app = makeTestApp({ [path]: () => new Promise(() => {}) });
    app.show(LirvoQuizResultsScreen, params).unmount();
    app.answers[path] = makeResult(true, ['q1', 'PASS']);
    app.show(LirvoQuizResultsScreen, params);
    await screen.findByText('Bravo!');
    expect(app.writes).toHaveLength(2);
  });

  test('after a failure the answers can be sent again', async () => {
    const { answers, show, writes } = makeTestApp({});
    show(LirvoQuizResultsScreen, params);
    await screen.findByText('Could not submit quiz');
    answers[path] = makeResult(true, ['q1', 'PASS']);
    await press('Retry');
    await waitFor(() => screen.getByText('Bravo!'));
    expect(writes).toHaveLength(2);
  });
});
