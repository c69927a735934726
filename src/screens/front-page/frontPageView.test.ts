import { followSegments, nothingInView } from './frontPageView';
import type { SegmentKey, SubscriptionSegment } from './types';

const segment = (key: SegmentKey, ...ids: string[]): SubscriptionSegment => ({
  key,
  label: key,
  content: ids.map((id) => ({
    key: id,
    forwardId: id,
    subscriptionProductId: key === 'mobile' ? 7 : undefined,
    displayItem: { displayText: '' },
    quickActions: [],
  })),
});
const failed: SubscriptionSegment = { key: 'tv', label: 'TV', error: { title: '', description: '' } };
const segments = [segment('mobile', 'a', 'b'), segment('internet', 'x'), failed];
const a = { segment: 'mobile', page: 0, subscription: { id: 'a', subscriptionProductId: 7 } } as const;
const b = { segment: 'mobile', page: 1, subscription: { id: 'b', subscriptionProductId: 7 } } as const;

test.each([
  ['takes the first segment at first', nothingInView, segments, a],
  ['takes the card of the page', { ...a, page: 1 }, segments, b],
  ['stays within a list that became shorter', b, [segment('mobile', 'a')], a],
  [
    'follows a card that took the place',
    a,
    [segment('mobile', 'c', 'a')],
    { ...a, subscription: { ...a.subscription, id: 'c' } },
  ],
  [
    'leaves a segment that is gone',
    b,
    [segment('internet', 'x')],
    { segment: 'internet', page: 0, subscription: { id: 'x' } },
  ],
  ['has no card in a failed segment', { segment: 'tv', page: 0 }, segments, { segment: 'tv', page: 0 }],
  ['has nothing without segments', b, [], { page: 0 }],
] as const)('%s', (_, view, among, expected) => {
  const next = followSegments(view, [...among]);
  expect(next).toEqual(expected);
  // Drawing goes on until the view stays the same record.
  expect(followSegments(next, [...among])).toBe(next);
});
