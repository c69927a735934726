import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderButton } from '../components/HeaderButton';
import { PageDot } from '../components/PageDot';
import { KvadraProvider } from '../theme/KvadraProvider';
import { Pressable } from './Pressable';
import { View } from './View';

const pause = () => new Promise((resolve) => setTimeout(resolve, 500));

function Pages({ onPress }: { onPress: (name: string) => void }) {
  const [page, setPage] = useState(1);
  return (
    <View>
      <Pressable aria-label="More" onPress={() => onPress('More')} />
      <Pressable
        key={page}
        aria-label={`Cancel ${page}`}
        onPress={() => {
          onPress(`Cancel ${page}`);
          setPage(page + 1);
        }}
      />
    </View>
  );
}

test('a second tap counts on what the first one hit, not on what has just appeared in its place', async () => {
  const pressed: string[] = [];
  await render(
    <KvadraProvider>
      <Pages onPress={(name) => pressed.push(name)} />
    </KvadraProvider>,
  );
  // A press on what has only just appeared may count as the second of a double tap.
  await pause();
  const user = userEvent.setup();
  const press = (name: string) => user.press(screen.getByRole('button', { name }));
  await press('More');
  await press('More');
  expect(pressed.splice(0)).toEqual(['More', 'More']);

  await pause();
  await press('Cancel 1');
  await press('Cancel 2');
  expect(pressed).toEqual(['Cancel 1']);
  await pause();
  await press('Cancel 2');
  expect(pressed).toEqual(['Cancel 1', 'Cancel 2']);
});

function Header({ onPress }: { onPress: (page: number) => void }) {
  const [page, setPage] = useState(1);
  const leave = () => {
    onPress(page);
    setPage(page + 1);
  };
  return <HeaderButton key={page} type="tertiary" label={`Cancel ${page}`} onPress={leave} />;
}

test('a second tap doesn’t count on a header button that has just appeared either', async () => {
  const pressed: number[] = [];
  await render(
    <KvadraProvider>
      <Header onPress={(page) => pressed.push(page)} />
    </KvadraProvider>,
  );
  // A press on what has only just appeared may count as the second of a double tap.
  await pause();
  const user = userEvent.setup();
  const press = (name: string) => user.press(screen.getByRole('button', { name }));
  await press('Cancel 1');
  await press('Cancel 2');
  expect(pressed).toEqual([1]);
  await pause();
  await press('Cancel 2');
  expect(pressed).toEqual([1, 2]);
});

test('a small button can be hit beside it too; plain boxes and the dots of pages leave others their presses', async () => {
  const drawMargin = async (element: ReactElement) => {
    const { root } = await render(<KvadraProvider>{element}</KvadraProvider>);
    if (!root) throw new Error('Nothing was drawn');
    await fireEvent(root, 'layout', { nativeEvent: { layout: { width: 12, height: 36 } } });
    return root.props.hitSlop;
  };
  const press = () => {};
  expect(await drawMargin(<Pressable onPress={press} />)).toEqual({ left: 16, right: 16, top: 4, bottom: 4 });
  expect(await drawMargin(<Pressable />)).toBeUndefined();
  expect(await drawMargin(<PageDot isCurrent gap="2XS" touchMargin={14} onPress={press} />)).toBeUndefined();
});

test('a screen reader stops at what can be pressed, not at a plain box nor at one that its parts describe', async () => {
  const draw = async (element: ReactElement) => {
    const { root } = await render(<KvadraProvider>{element}</KvadraProvider>);
    return root?.props;
  };
  const press = () => {};
  expect(await draw(<Pressable onPress={press} />)).toMatchObject({ accessible: true, focusable: true });
  const plain = await draw(<Pressable accessible={false} />);
  expect(plain?.focusable).toBeUndefined();
  expect(plain?.accessibilityState).toBeUndefined();
  expect(await draw(<Pressable role="none" onPress={press} />)).toMatchObject({
    importantForAccessibility: 'no',
  });
});

function Retry() {
  const [isBusy, setIsBusy] = useState(false);
  const retry = () => {
    setIsBusy(true);
    setTimeout(() => setIsBusy(false), 200);
  };
  return <Pressable testID="row" feedback="fade" onPress={isBusy ? undefined : retry} />;
}

test('a row that can’t be pressed for a while after a press looks as before when it can again', async () => {
  await render(
    <KvadraProvider>
      <Retry />
    </KvadraProvider>,
  );
  await pause();
  // As short as a finger's tap: React Native tells its end a moment later.
  await userEvent.setup().longPress(screen.getByTestId('row'), { duration: 50 });
  await act(pause);
  expect(screen.getByTestId('row').props.focusable).toBe(true);
  expect(StyleSheet.flatten(screen.getByTestId('row').props.style)).not.toHaveProperty('opacity');
});
