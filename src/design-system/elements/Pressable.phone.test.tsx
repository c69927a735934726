import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { HeaderButton } from '../components/HeaderButton';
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
  // Nobody presses what has only just appeared.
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
  // Nobody presses what has only just appeared.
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
