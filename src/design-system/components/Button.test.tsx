import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactElement } from 'react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { Button } from './Button';
import { FilledButtonBlock } from './FilledButtonBlock';
import { HeaderButton } from './HeaderButton';

const show = (element: ReactElement) => render(<KvadraProvider>{element}</KvadraProvider>);

test.each([
  [{ label: 'Order' }, 'Order'],
  [{ label: 'Order', accessibilityLabel: 'Order the phone' }, 'Order the phone'],
  [{ icon: 'SettingsIcon', accessibilityLabel: 'Settings' }, 'Settings'],
] as const)('a button with %j is called "%s" and acts once', async (props, name) => {
  const onPress = jest.fn();
  show(<Button type="primary" {...props} onPress={onPress} />);
  await userEvent.click(screen.getByRole('button', { name }));
  expect(onPress.mock.calls).toEqual([[]]);
});

test('a button block leaves out what has no title or no action', () => {
  const act = () => undefined;
  show(<FilledButtonBlock primaryTitle="Accept" secondaryTitle="Refuse" secondaryOnPress={act} />);
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(['Refuse']);
});

describe('a header button acts once', () => {
  const presses: Record<string, (button: HTMLElement) => unknown> = {
    'for a tap': (button) => userEvent.click(button),
    'for a key': async () => {
      await userEvent.tab();
      await userEvent.keyboard('{Enter}');
    },
    'for a screen reader': (button) => fireEvent.click(button),
    'when the finger slides away': async (button) => {
      fireEvent.mouseDown(button, { button: 0, buttons: 1 });
      await act(() => new Promise((resolve) => setTimeout(resolve, 80)));
      fireEvent.mouseMove(document.body, { button: 0, buttons: 1 });
      fireEvent.mouseUp(document.body, { button: 0 });
    },
  };
  test.each(Object.keys(presses))('%s', async (name) => {
    const onPress = jest.fn();
    show(<HeaderButton type="tertiary" label="Close" onPress={onPress} />);
    await presses[name]?.(screen.getByRole('button'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test('and never while disabled', async () => {
    const onPress = jest.fn();
    show(<HeaderButton type="tertiary" label="Close" disabled onPress={onPress} />);
    await userEvent.click(screen.getByRole('button'));
    expect(onPress).not.toHaveBeenCalled();
  });
});
