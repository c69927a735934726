import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactElement, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Snack } from '@/core/snacks/SnackService';
import { KvadraProvider } from '../theme/KvadraProvider';
import { Modal } from './Modal';
import { SnackbarOverlay } from './SnackbarOverlay';
import { WarningBanner } from './WarningBanner';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const within = (element: ReactElement) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <KvadraProvider>{element}</KvadraProvider>
  </SafeAreaProvider>
);

function HidingDialog({ done }: { done: string[] }) {
  const [visible, setVisible] = useState(true);
  return (
    <Modal
      title="Sende?"
      description="Beskrivelse"
      primaryButton={{ label: 'Send', onPress: () => done.push('send') }}
      tertiaryButton={{ label: 'Ikke nå', onPress: () => done.push('later') }}
      visible={visible}
      onDismiss={() => {
        done.push('dismiss');
        setVisible(false);
      }}
    />
  );
}

test.each([
  [/Lukk|Close/, ['dismiss']],
  ['Send', ['dismiss', 'send']],
  ['Ikke nå', ['dismiss', 'later']],
])('the dialog asks to close before the button %s acts, and acts once', async (name, expected) => {
  const done: string[] = [];
  render(within(<HidingDialog done={done} />));
  const button = screen.getByRole('button', { name });
  await userEvent.click(button);
  await userEvent.click(button);
  expect(done).toEqual(expected);
});

test('a dialog whose owner keeps it open stays and acts again', async () => {
  const onPress = jest.fn();
  render(within(<Modal title="T" description="D" primaryButton={{ label: 'Ja', onPress }} visible />));
  await userEvent.click(screen.getByRole('button', { name: 'Ja' }));
  await userEvent.click(screen.getByRole('button', { name: 'Ja' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('snacks stand oldest first, act by their buttons and leave after fading out', async () => {
  jest.useFakeTimers();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const onPress = jest.fn();
  const onDismiss = jest.fn();
  const first: Snack = { id: 'snack1', message: ['Eldst', 'to linjer'], onDismiss };
  const second: Snack = { id: 'snack2', message: 'Nyest', action: { title: 'Angre valget', onPress } };
  const draw = (snacks: Snack[]) => within(<SnackbarOverlay snacks={snacks} tabBarHeight={60} />);
  const { container, rerender } = render(draw([first, second]));
  expect(container.textContent).toBe('Eldstto linjerNyestAngre valget');

  await user.click(screen.getByRole('button', { name: /Lukk|Close/ }));
  await user.click(screen.getByRole('button', { name: 'Angre valget' }));
  expect([onDismiss.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 1]);

  rerender(draw([second]));
  expect(screen.getByText('Eldst').closest('[inert]')).toBeTruthy();
  act(() => jest.advanceTimersByTime(300));
  expect(container.textContent).toBe('NyestAngre valget');
  jest.useRealTimers();
});

test.each([
  ['dismiss', /Lukk|Close/],
  ['callToAction', /Les mer|Read more/],
])('a banner of variant "%s" has a named control', async (variant, name) => {
  const onPress = jest.fn();
  render(within(<WarningBanner state="info" description="Vedlikehold" action={{ variant, onPress }} />));
  await userEvent.click(screen.getByRole('button', { name }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
