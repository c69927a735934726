import { screen } from '@testing-library/dom';
import { showDialog } from '../dialog';
import { pickDate } from '../pickDate';
import { shownFor } from '../timeInSight';
import { askPermission } from './askPermission';
import { device } from './device';
import { closeSystemDialogs } from './systemDialog';

const shown = () => document.querySelector('dialog');
const titles = () => [...document.querySelectorAll('dialog h2')].map(({ textContent }) => textContent);
const press = (text: string) =>
  [...document.querySelectorAll('button')].find(({ textContent }) => textContent === text)?.click();
const pressEscape = () => shown()?.dispatchEvent(new Event('cancel', { cancelable: true }));

beforeEach(() => device.reset());
afterEach(closeSystemDialogs);

test('shows one dialog at a time; the next comes when the first was answered', () => {
  const onPress = jest.fn();
  showDialog('First', 'Why', [{ text: 'Yes', onPress }]);
  showDialog('Second');
  expect(titles()).toEqual(['First']);
  press('Yes');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(['Second']);
  press('OK');
  expect(shown()).toBeNull();
});

test.each([
  ['a tap outside', () => shown()?.click()],
  ['Escape', pressEscape],
])('%s leaves only a dialog that can be cancelled', (_name, leave) => {
  const onDismiss = jest.fn();
  showDialog('Stays', undefined, undefined, { onDismiss });
  leave();
  expect(titles()).toEqual(['Stays']);
  press('OK');
  showDialog('Goes', undefined, undefined, { cancelable: true, onDismiss });
  // A tap inside the dialog doesn't close it.
  shown()?.querySelector('h2')?.click();
  expect(titles()).toEqual(['Goes']);
  leave();
  expect(shown()).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a dialog is known to have just appeared, so that no second tap presses it', () => {
  showDialog('Now');
  expect(shownFor(document.querySelector('dialog button'), performance.now())).toBeLessThan(500);
});

test('a dialog is read aloud, not its first button alone; one with a field starts there', () => {
  showDialog('Delete?', 'It is gone for good.', [{ text: 'No' }, { text: 'Yes' }]);
  const dialog = screen.getByRole('alertdialog', { name: 'Delete?', description: 'It is gone for good.' });
  expect(document.activeElement).toBe(dialog);
  press('No');
  void pickDate({ mode: 'date', date: new Date() });
  expect(document.activeElement).toBe(screen.getByLabelText('Velg dato', { selector: 'input' }));
});

test('Escape presses the cancel button', () => {
  const onPress = jest.fn();
  showDialog('Delete?', undefined, [{ text: 'No', style: 'cancel', onPress }, { text: 'Yes' }]);
  pressEscape();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the system asks for a permission once', async () => {
  const answer = askPermission('contacts');
  press('Ikke tillat');
  expect(await answer).toBe('denied');
  expect(await askPermission('contacts')).toBe('denied');
  expect(shown()).toBeNull();
});
