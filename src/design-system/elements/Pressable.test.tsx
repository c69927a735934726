import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactElement } from 'react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { Pressable } from './Pressable';

const show = (element: ReactElement) => render(<KvadraProvider>{element}</KvadraProvider>);

test.each([
  ['button', '{Enter}'],
  ['button', ' '],
  ['link', '{Enter}'],
  ['checkbox', ' '],
  ['switch', ' '],
] as const)('a %s is pressed once by the key "%s"', async (role, key) => {
  const onPress = jest.fn();
  show(<Pressable role={role} aria-label="Go" onPress={onPress} />);
  await userEvent.tab();
  expect(document.activeElement).toBe(screen.getByRole(role, { name: 'Go' }));
  // Held down, the key repeats itself.
  await userEvent.keyboard(key === ' ' ? '[Space>3/]' : '{Enter>3/}');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('each press reaches only the innermost, also inside a disabled one', async () => {
  const pressed: string[] = [];
  const inner = (name: string, disabled = false) => (
    <Pressable aria-label={name} disabled={disabled} onPress={() => pressed.push(name)} />
  );
  show(
    <>
      <Pressable aria-label="card" onPress={() => pressed.push('card')}>
        {[<Pressable key="1" aria-label="in card" onPress={() => pressed.push('in card')} />]}
      </Pressable>
      <Pressable aria-label="off" disabled onPress={() => pressed.push('off')}>
        {inner('in off')}
      </Pressable>
      <Pressable aria-label="around off" onPress={() => pressed.push('around off')}>
        {inner('off inside', true)}
      </Pressable>
    </>,
  );
  for (const name of ['in card', 'card', 'in off', 'off', 'off inside']) {
    await userEvent.click(screen.getByRole('button', { name }));
  }
  expect(pressed).toEqual(['in card', 'card', 'in off']);
});

test('without an action it is no button and no stop for the keyboard', async () => {
  show(<Pressable aria-label="plain" />);
  expect(screen.queryByRole('button')).toBeNull();
  await userEvent.tab();
  expect(document.activeElement).toBe(document.body);
});
