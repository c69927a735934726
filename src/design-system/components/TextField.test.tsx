import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactElement } from 'react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { DatePicker } from './DatePicker';
import { TextField } from './TextField';

const show = (element: ReactElement) => render(<KvadraProvider>{element}</KvadraProvider>);

test('reports the whole text, and shows only what its owner passes back', async () => {
  const onChangeText = jest.fn();
  show(<TextField label="Number" value="41" onChangeText={onChangeText} />);
  const input = screen.getByRole<HTMLInputElement>('textbox', { name: 'Number' });
  expect([input.inputMode, input.autocomplete]).toEqual(['decimal', 'off']);
  await userEvent.type(input, '2');
  expect(onChangeText).toHaveBeenCalledWith('412');
  expect(input.value).toBe('41');
});

test.each([{ disabled: true }, { readonly: true }])('takes no text when %j', async (props) => {
  const onChangeText = jest.fn();
  show(<TextField {...props} label="Number" onChangeText={onChangeText} />);
  await userEvent.type(screen.getByRole('textbox'), '2');
  expect(onChangeText).not.toHaveBeenCalled();
});

test.each([
  [{ hint: { type: 'error', message: 'Too short' }, length: 4 }, 'Too short'],
  [{ value: '41', length: 4 }, '2 of 4'],
  [{ value: '41' }, ''],
] as const)('%j: the field is explained by "%s"', (props, text) => {
  show(<TextField label="Number" {...props} />);
  const explanation = screen.getByRole('textbox').getAttribute('aria-describedby') ?? '';
  expect(document.getElementById(explanation)?.textContent ?? '').toBe(text);
});

test('an error is announced with the field', () => {
  show(<TextField label="Number" hint={{ type: 'error', message: 'Too short' }} />);
  expect(screen.getByRole('textbox').getAttribute('aria-invalid')).toBe('true');
  expect(screen.getByText('Too short').closest('[aria-live=polite]')).not.toBeNull();
});

test('an error that comes later is announced too, a count of characters never', () => {
  const live = '[aria-live=polite]';
  expect(show(<TextField label="Number" />).container.querySelector(live)).not.toBeNull();
  expect(show(<TextField label="Code" length={4} />).container.querySelector(live)).toBeNull();
});

test.each([
  ['date', '05.03.2025', 'OK', new Date(2025, 2, 5, 9, 5)],
  ['time', '09:05', 'OK', new Date(2025, 2, 5, 9, 5)],
  ['date', '05.03.2025', 'Avbryt', undefined],
] as const)('a %s field shows %s and hands on what "%s" gives', async (type, text, button, result) => {
  const onChangeDate = jest.fn();
  show(
    <DatePicker type={type} label="Start" date={new Date(2025, 2, 5, 9, 5)} onChangeDate={onChangeDate} />,
  );
  await userEvent.click(screen.getByRole('button', { name: `Start, ${text}` }));
  await userEvent.click(screen.getByText(button));
  await waitFor(() => expect(onChangeDate).toHaveBeenCalledWith(result));
});
