import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { View } from '../elements/View';
import { KvadraProvider } from '../theme/KvadraProvider';
import {
  getTooltipPlacement,
  keepInRoom,
  type TooltipAlignment,
  type TooltipPlacement,
} from './getTooltipPlacement';
import type { TooltipProps } from './Tooltip';
import { useTooltip } from './useTooltip';

const trigger = { x: 1, y: 2, width: 40, height: 20, pageX: 100, pageY: 200 };

test.each<[TooltipPlacement | '', TooltipAlignment, number, number]>([
  ['top', 'start', 146, 107],
  ['top', 'center', 146, 80],
  ['top', 'end', 146, 53],
  ['bottom', 'start', 222.5, 107],
  ['bottom', 'center', 222.5, 80],
  ['bottom', 'end', 222.5, 55],
  ['left', 'start', 196, 13.5],
  ['left', 'center', 184, 13.5],
  ['left', 'end', 174, 13.5],
  ['right', 'center', 184, 146.5],
  ['', 'end', 174, 146.5],
])('placement "%s", alignment %s', (placement, alignment, top, left) => {
  const place = getTooltipPlacement(placement, alignment, trigger, { width: 80, height: 50 }, 4);
  expect(place).toEqual({ top, left });
});

test.each([
  ['within the window', { top: 100, left: 60 }, { top: 100, left: 60 }],
  ['below it and too far right', { top: 400, left: 300 }, { top: 250, left: 220 }],
  ['above it and too far left', { top: -30, left: -5 }, { top: 20, left: 0 }],
])('a bubble that would stand %s can be read and pressed', (_, wanted, place) => {
  const room = { top: 20, left: 0, bottom: 300, right: 300 };
  expect(keepInRoom(wanted, { width: 80, height: 50 }, room)).toEqual(place);
});

const Trigger = ({ tooltip }: { tooltip?: TooltipProps }) => {
  const { trigger: measured, bubble } = useTooltip(tooltip);
  return (
    <KvadraProvider>
      <View {...measured} />
      {bubble}
    </KvadraProvider>
  );
};

// jsdom has no layout: here every box gets the same size as soon as it is observed.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(80);
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(50);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
window.ResizeObserver = class {
  constructor(private readonly tell: ResizeObserverCallback) {}
  observe(target: Element) {
    setTimeout(() => this.tell([{ target } as ResizeObserverEntry], this));
  }
  unobserve() {}
  disconnect() {}
};

/** In steps, since what has been measured is drawn after each. */
async function wait(ms: number) {
  for (let passed = 0; passed < ms; passed += 10) await act(() => jest.advanceTimersByTimeAsync(10));
}
const user = userEvent.setup({ advanceTimers: (ms) => jest.advanceTimersByTime(ms) });
const log: string[] = [];
const tour: TooltipProps = {
  type: 'rich',
  isVisible: true,
  title: 'Welcome',
  showBackdrop: true,
  onDismiss: () => log.push('dismissed'),
  button: { label: 'Next', onPress: () => log.push('next') },
};

test.each([true, false])(
  'a tour (on a dimmed screen: %s) dismisses first, then goes on',
  async (showBackdrop) => {
    log.length = 0;
    const tooltip = { ...tour, showBackdrop };
    const { rerender } = render(<Trigger tooltip={tooltip} />);
    await wait(250);
    await user.click(screen.getByText('Next'));
    expect(log).toEqual([]);
    await wait(150);
    await user.click(screen.getByRole('button', { name: 'Next' }));
    await user.click(screen.getByRole('button', { name: 'Close' }));
    expect(log).toEqual(['dismissed', 'next', 'dismissed']);

    rerender(<Trigger tooltip={{ ...tooltip, isVisible: false }} />);
    await wait(500);
    await user.click(screen.queryByText('Next') ?? document.body);
    expect(log).toHaveLength(3);
    rerender(<Trigger tooltip={tooltip} />);
    await wait(400);
    await user.click(screen.getByRole('button', { name: 'Close' }));
    expect(log).toHaveLength(4);
  },
);

test('a plain tooltip is dismissed by a press anywhere, but only if the caller listens', async () => {
  const plain: TooltipProps = { type: 'plain', isVisible: true, title: 'Here' };
  const onDismiss = jest.fn();
  const { rerender } = render(<Trigger tooltip={plain} />);
  await wait(400);
  expect(screen.getByText('Here')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Trigger tooltip={{ ...plain, onDismiss }} />);
  await user.click(screen.getByRole('button'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
