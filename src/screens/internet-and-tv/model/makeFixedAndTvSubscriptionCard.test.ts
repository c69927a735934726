import { currentLanguage$ } from '@/core/texts/getString';
import { makeFixedAndTvSubscriptionCard, type PressedSubscription } from './makeFixedAndTvSubscriptionCard';

const make = (internet: string[], tv: string[], expanded = false, hasProject = false) => {
  const pressed: (PressedSubscription | 'expand')[] = [];
  const name = (id: string) => ({ id, title: id, name: id });
  const { slots } = makeFixedAndTvSubscriptionCard({
    key: 'card',
    name: 'Home',
    address: 'Street 1',
    type: 'all',
    fixedSubscriptionNames: internet.map(name),
    tvSubscriptionsNames: tv.map(name),
    projectInfo: hasProject ? { ...name('order'), status: { label: 'Received', status: 'info' } } : undefined,
    expanded,
    onExpand: () => pressed.push('expand'),
    onPressSubscripiton: (subscription) => pressed.push(subscription),
  }).props;
  const titles = slots.map(
    ({ blocks: [block] }) => block?.props && 'title' in block.props && block.props.title,
  );
  return { pressed, slots, titles: titles.slice(1) };
};

test.each([
  [['a'], ['t'], false, ['a', 't']],
  [['a', 'b'], [], false, ['a', 'b']],
  [['a', 'b', 'c'], [], false, ['a', 'b', 'Show 1 more']],
  [['a', 'b', 'c'], [], true, ['a', 'b', 'Show less', 'c']],
  [['a', 'b'], ['t', 'u'], false, ['a', 't', 'Show 2 more']],
  [['a', 'b'], ['t', 'u'], true, ['a', 't', 'Show less', 'b', 'u']],
])('internet %j and TV %j, expanded %s: %j', (internet, tv, expanded, rows) => {
  currentLanguage$.set('en');
  expect(make(internet, tv, expanded).titles).toEqual(rows);
  expect(make(internet, tv, expanded, true).titles).toEqual(['order', ...rows]);
});

test('each row opens what it shows', () => {
  const { pressed, slots } = make(['a', 'b'], ['t'], false, true);
  for (const { onPress } of slots) onPress?.();
  expect(pressed).toEqual([
    { type: 'project', id: 'order' },
    { type: 'fixed', id: 'a' },
    { type: 'tv', id: 't' },
    'expand',
  ]);
});
