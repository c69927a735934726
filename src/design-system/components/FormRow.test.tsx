import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactElement } from 'react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { CheckboxItem } from './CheckboxItem';
import { RadioButtonItem } from './RadioButtonItem';
import { SwitchItem } from './SwitchItem';

const show = (element?: ReactElement) => render(<KvadraProvider>{element}</KvadraProvider>);

const rows: Record<string, (props: { onPress: () => void; disabled?: boolean }) => ReactElement> = {
  checkbox: (props) => <CheckboxItem {...props} description="Mobile" checked />,
  radio: (props) => <RadioButtonItem {...props} description="Mobile" selected />,
  switch: (props) => <SwitchItem {...props} description="Mobile" selected />,
};

describe.each(Object.keys(rows))('a row with a %s', (role) => {
  test('is one control, pressed once wherever it is touched', async () => {
    const onPress = jest.fn();
    show(rows[role]?.({ onPress }));
    const row = screen.getByRole(role, { name: 'Mobile', checked: true });
    await userEvent.tab();
    expect(document.activeElement).toBe(row);
    await userEvent.keyboard(' ');
    expect(onPress).toHaveBeenCalledTimes(1);
    await userEvent.tab();
    expect(document.activeElement).toBe(document.body);
    await userEvent.click(screen.getByText('Mobile'));
    expect(onPress).toHaveBeenCalledTimes(2);
    await userEvent.click(row.lastElementChild?.firstElementChild as Element);
    expect(onPress).toHaveBeenCalledTimes(3);
  });

  test('ignores presses while disabled', async () => {
    const onPress = jest.fn();
    show(rows[role]?.({ onPress, disabled: true }));
    await userEvent.click(screen.getByText('Mobile'));
    await userEvent.click(screen.getByRole(role).lastElementChild?.firstElementChild as Element);
    expect(onPress).not.toHaveBeenCalled();
  });
});

test('a partly selected box says so, and a link in its text opens without ticking it', async () => {
  const onPress = jest.fn();
  const onHTMLLinkPress = jest.fn();
  const html = 'I accept <a href="https://example.com/terms">the terms</a>';
  show(<CheckboxItem html={html} onHTMLLinkPress={onHTMLLinkPress} onPress={onPress} checked intermediate />);
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('mixed');
  await userEvent.click(screen.getByText('the terms'));
  expect(onHTMLLinkPress).toHaveBeenCalledWith('https://example.com/terms');
  expect(onPress).not.toHaveBeenCalled();
});
