import { act, screen } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { addLinks } from './addLinks';
import { MyOffersScreen } from './offers/MyOffersScreen';
import { parseResponseString } from './offers/parseResponseString';

test.each<[string, object, string[]]>([
  ['an item', { type: 'titleText', props: { link: 'a' } }, ['onPress']],
  ['an item with a press of its own', { type: 'titleText', props: { link: 'a', onPress: 1 } }, []],
  ['a button', { type: 'filledButtonBlock', props: { primaryTitle: 'Go', link: 'a' } }, ['primaryOnPress']],
  [
    'a stack whose first block is a button',
    { type: 'stack', props: { blocks: [{ type: 'ghostButtonBlock', props: null }], link: 'a' } },
    ['onPress'],
  ],
])('%s opens its link', (_, item, handlers) => {
  const opened: string[] = [];
  const before = JSON.stringify(item);
  const [{ props }] = addLinks([item as { props: Record<string, unknown> }], (link) => opened.push(link)) as [
    { props: Record<string, unknown> },
  ];
  const added = Object.keys(props).filter((name) => typeof props[name] === 'function');
  expect(added).toEqual(handlers);
  for (const name of added) (props[name] as () => void)();
  expect(opened).toEqual(handlers.map(() => 'a'));
  expect(JSON.stringify(item)).toBe(before);
});

const answer = (value: unknown) => ({ outputs: [{ value: JSON.stringify(value) }] });

test('offers that can’t be read leave the others alone', () => {
  const offer = { id: '1', title: 'More data' };
  const offers = [{ subject: 90000001, dialogues: [offer, 'x'] }, { dialogues: [offer] }, { subject: '2' }];
  expect(parseResponseString(answer({ offers }))?.offers).toMatchObject([
    { subject: 90000001, dialogues: [{ ...offer, CTALink: '' }] },
    { subject: '2', dialogues: [] },
  ]);
  expect([undefined, {}, { outputs: [{ value: '{' }] }].map(parseResponseString)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('offers that are newer than an earlier visit are waited for, or can be read again', async () => {
  const offers = 'POST /intelligent-decisions/v2/salessupportservice';
  const none = 'We have no offers for you';
  const { answers, show } = makeTestApp({ [offers]: answer({ body: none }) });
  const { unmount } = show(MyOffersScreen);
  await screen.findByText(none);
  unmount();
  await comeBackAfter(90);
  let fail = () => {};
  answers[offers] = () => new Promise((resolve) => (fail = () => resolve(refuse())));
  show(MyOffersScreen);
  expect(screen.queryByText(none)).toBeNull();
  await act(async () => fail());
  answers[offers] = answer({ offers: [{ subject: 90000001, dialogues: [{ id: '1', title: 'More data' }] }] });
  await press('Try again');
  await screen.findByText('More data');
});
