import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { networkState$ } from '@/core/networkState';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import type { ContentListHandle } from '../layouts/ContentList';
import { makeScreenContent } from './makeScreenContent';
import { Screen } from './Screen';
import type { ContentItem } from './types';

const text = (title: string): ContentItem => ({ type: 'titleText', key: title, props: { title } });
const isConnected = (value: boolean) => networkState$.set({ isConnected: value, isNotOnWifi: false });

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

beforeEach(() => isConnected(true));

const screenWith = (props: Partial<Parameters<typeof Screen>[0]> = {}) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <KvadraProvider>
      <Screen
        {...({ layout: 'default', ...props } as Parameters<typeof Screen>[0])}
        content={
          props.content ??
          makeScreenContent([{ type: 'title', title: 'Abonnementer', data: [text('Mobil Fri+')] }])
        }
      />
    </KvadraProvider>
  </SafeAreaProvider>
);
const show = (props?: Partial<Parameters<typeof Screen>[0]>) => render(screenWith(props));

test('offline, its own banner takes the place of the caller’s', () => {
  show({ stickyBanner: { description: 'Vedlikehold i natt', state: 'info' } });
  expect(screen.getByText('Vedlikehold i natt')).toBeTruthy();
  act(() => isConnected(false));
  expect(screen.queryByText('Vedlikehold i natt')).toBeNull();
  expect(screen.getByText(/connection/i)).toBeTruthy();
  act(() => isConnected(true));
  expect(screen.getByText('Vedlikehold i natt')).toBeTruthy();
});

test('shows its content, or that there is none', () => {
  show();
  expect(screen.getByText('Abonnementer')).toBeTruthy();
  expect(screen.getByText('Mobil Fri+')).toBeTruthy();
  show({ content: makeScreenContent([{ type: 'title', title: 'Tom', data: [{ type: 'none' }] }]) });
  expect(screen.getByText('Empty content')).toBeTruthy();
  expect(screen.queryByText('Tom')).toBeNull();
});

test('a refresh ends when all have settled, also those that fail', async () => {
  let finish = () => {};
  const slow = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const failing = () => {
    throw new Error('no answer');
  };
  show({ refreshHandlers: [failing, () => Promise.reject(new Error('no')), slow] });
  const button = screen.getByRole<HTMLButtonElement>('button', { name: /refresh|oppdater/i });
  await act(async () => fireEvent.click(button));
  expect(slow).toHaveBeenCalledTimes(1);
  expect(button.disabled).toBe(true);
  act(() => isConnected(false));
  expect(button.disabled).toBe(false);
  act(() => isConnected(true));
  expect(button.disabled).toBe(true);
  await act(async () => finish());
  expect(button.disabled).toBe(false);
});

test.each([
  ['a long pull refreshes', 300, 0, 1],
  ['a short pull does nothing', 60, 0, 0],
  ['a pull that scrolls back does nothing', 300, 40, 0],
])('%s', async (_, clientY, scrollTop, times) => {
  const refresh = jest.fn();
  show({ refreshHandlers: [refresh] });
  const row = screen.getByText('Mobil Fri+');
  if (row.parentElement) row.parentElement.scrollTop = scrollTop;
  fireEvent.mouseDown(row, { clientY: 0 });
  fireEvent.mouseMove(row, { clientY });
  await act(async () => fireEvent.mouseUp(row));
  expect(refresh).toHaveBeenCalledTimes(times);
});

test('a pull that a phone call ends does nothing', async () => {
  const refresh = jest.fn();
  show({ refreshHandlers: [refresh] });
  const row = screen.getByText('Mobil Fri+');
  const touch = (clientY: number) => {
    const fingers = [{ identifier: 0, target: row, clientX: 0, clientY }];
    return { touches: fingers, changedTouches: fingers };
  };
  for (const [end, times] of [
    [fireEvent.touchCancel, 0],
    [fireEvent.touchEnd, 1],
  ] as const) {
    fireEvent.touchStart(row, touch(0));
    fireEvent.touchMove(row, touch(300));
    await act(async () => end(row, { ...touch(300), touches: [] }));
    expect(refresh).toHaveBeenCalledTimes(times);
  }
});

test('without handlers there is nothing to pull', () => {
  show({ refreshHandlers: [] });
  expect(screen.queryByRole('button')).toBeNull();
});

test('scrolling to a row that isn’t laid out yet does nothing', () => {
  const ref = createRef<ContentListHandle>();
  const rows = ['En', 'To', 'Tre'].map(text);
  show({ ref, content: makeScreenContent([{ type: 'blank', data: rows }]) });
  expect(() => ref.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 2 })).not.toThrow();
  expect(ref.current).not.toBeNull();
});

test('rows aren’t remounted when something above them appears or goes', () => {
  const field: ContentItem = { type: 'textField', key: 'field', props: { label: 'Navn' } };
  const withRows = (message: ContentItem, ...rows: ContentItem[]) =>
    screenWith({
      content: makeScreenContent([
        { type: 'blank', data: [message] },
        { type: 'blank', data: [...rows, field] },
      ]),
    });
  const rows = ['En', 'To', 'Tre'].map(text);
  const { rerender } = render(withRows({ type: 'none' }, ...rows));
  const input = screen.getByRole('textbox');
  const looks = () => {
    const classes: string[] = [];
    for (let node: Element | null = input; node; node = node.parentElement) classes.push(node.className);
    return classes;
  };
  const before = looks();
  act(() => input.focus());
  rerender(withRows(text('Sjekk navnet')));
  expect(document.activeElement).toBe(input);
  // The field has moved up to be the first row, and no animation has started.
  expect(looks()).toEqual(before);
});
