import { act, renderHook } from '@testing-library/react';
import { onboardingTooltipSettings$ } from '@/framework/navigation/headerState';
import { makeTestApp, setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import type { SubscriptionCarouselItem, SubscriptionSegment } from '../types';
import { makeSubscriptionRow } from './makeSubscriptionRow';
import { hideAllTooltips, showOnboardingTooltips$, showTooltip, tooltipsGroups$ } from './tooltips';
import { useMakeFrontpageOnboardingTooltips } from './useMakeFrontpageOnboardingTooltips';

afterEach(() => hideAllTooltips('frontpageOnboarding'));

const card = (id: string, isPressable = true): SubscriptionCarouselItem => ({
  key: `key_${id}`,
  forwardId: id,
  displayItem: { displayText: '250 Mbps' },
  quickActions: [],
  slot: { title: id, onPress: isPressable ? () => {} : undefined },
});
const segmentOf = (...content: SubscriptionCarouselItem[]): SubscriptionSegment => ({
  key: 'internet',
  label: 'Internet',
  content,
});

interface View {
  segment?: SubscriptionSegment;
  isLoading?: boolean;
  inView?: string;
  hasSeveralSegments?: boolean;
}
function show(initialProps: View, config = {}) {
  const { wrapper } = makeTestApp();
  setRemoteConfig(config);
  return renderHook(
    ({ segment, isLoading = false, inView, hasSeveralSegments = false }: View) =>
      useMakeFrontpageOnboardingTooltips({
        segment,
        isLoading,
        cardInView: inView,
        buySubscription: () => {},
        noSubscriptionText: 'No subscription?',
        hasSeveralSegments,
      }),
    { wrapper, initialProps },
  );
}
type Shown = ReturnType<typeof show>['result']['current'];

/** The tooltips of the page, wherever they are attached. */
const tooltipsOf = ({ subscriptionCarouselContent, onboardingTooltipSegments }: Shown) => [
  ...subscriptionCarouselContent.flatMap(({ row }) =>
    row.type === 'stack'
      ? row.props.slots.flatMap(({ blocks }) =>
          blocks.map(({ props }) => (props && 'tooltip' in props ? props.tooltip : undefined)),
        )
      : [],
  ),
  onboardingTooltipSettings$.get(),
  onboardingTooltipSegments,
];

test.each<[string, View, string[]]>([
  [
    'one card',
    { segment: segmentOf(card('a')) },
    ['Mobile subscription', 'Quick Action', 'Subscription Overview', 'Settings'],
  ],
  [
    'a card that opens nothing',
    { segment: segmentOf(card('a', false)) },
    ['Mobile subscription', 'Quick Action', 'Settings'],
  ],
  [
    'two cards',
    { segment: segmentOf(card('b'), card('a')) },
    ['Mobile subscription', 'Quick Action', 'Subscription Overview', 'Settings', 'Swipe'],
  ],
  [
    'several segments',
    { segment: segmentOf(card('a')), hasSeveralSegments: true },
    ['Mobile subscription', 'Quick Action', 'Subscription Overview', 'Settings', 'Other subscription types'],
  ],
])('the tour goes on to its end: %s', async (_, view, titles) => {
  const { result } = show({ ...view, inView: 'a' });
  act(() => {
    showTooltip('frontpageOnboarding', 'usage');
    showOnboardingTooltips$.set(true);
  });
  for (const [index, title] of titles.entries()) {
    const visible = tooltipsOf(result.current).filter((tooltip) => tooltip?.isVisible);
    expect(visible).toMatchObject([{ title, stepIndicator: { step: index + 1, total: titles.length } }]);
    const isLast = index === titles.length - 1;
    expect(visible[0]?.button?.label).toBe(isLast ? 'Done' : 'Next');
    act(() => {
      visible[0]?.onDismiss?.();
      visible[0]?.button?.onPress();
    });
  }
  expect(Object.values(tooltipsGroups$.get().frontpageOnboarding)).not.toContain(true);
  expect(showOnboardingTooltips$.get()).toBe(false);
});

test('rows for every state of the carousel', async () => {
  const { result, rerender } = show({ isLoading: true, segment: segmentOf(card('a')) });
  const keys = () => result.current.subscriptionCarouselContent.map(({ key }) => key);
  expect(keys()).toEqual(['loading']);
  rerender({ segment: { key: 'tv', label: 'TV', error: { title: 'No TV', description: '' } } });
  expect(keys()).toEqual([]);
  rerender({ segment: segmentOf(card('a'), card('b')) });
  expect(keys()).toEqual(['key_a', 'key_b']);
  expect(result.current.carouselPageDotsPositionKey).toBe('header_display_item_key_a');
  rerender({});
  expect(keys()).toEqual(['no_subs']);
  expect(result.current.carouselPageDotsPositionKey).toBeUndefined();
});

test('a card’s title is spoken as it shows, with what its label adds', () => {
  const spoken = (slot: SubscriptionCarouselItem['slot']) => {
    const { row } = makeSubscriptionRow({ ...card('a'), slot, highlight: { text: '5 GB extra' } });
    return row.type === 'stack' && row.props.slots[1]?.accessibilityLabel;
  };
  const fibre = { title: 'Street 21', tagline: 'Fibre 250' };
  expect(spoken({ ...fibre, accessibilityLabel: 'Subscription 1 of 2' })).toBe(
    'Street 21, Fibre 250, 5 GB extra, Subscription 1 of 2',
  );
  expect(spoken({ ...fibre, accessibilityLabel: 'Subscription: Fibre 250' })).toBe(
    'Street 21, Fibre 250, 5 GB extra',
  );
  expect(spoken({ ...fibre, accessibilityLabel: 'Subscription 1 of 2', onPress() {} })).toBeUndefined();
});

test('there are no tooltips while the tour is switched off', async () => {
  const view = { segment: segmentOf(card('a')), inView: 'a', hasSeveralSegments: true };
  const { result } = show(view, { featureFlagShowFrontpageOnboarding: 'false' });
  expect(tooltipsOf(result.current).filter(Boolean)).toEqual([]);
});
