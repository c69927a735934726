import { pickDate } from './pickDate';
import { datePicker } from './testing/nativeModules';

const [first, last] = [new Date(2026, 0, 2), new Date(2026, 5, 1)];

test.each([
  ['date', 'dateSetAction', last],
  ['date', 'dismissedAction', undefined],
  ['time', 'timeSetAction', last],
] as const)('the dialog for a %s that ends with %s gives %j', async (mode, action, chosen) => {
  const open = jest.spyOn(datePicker, 'answer').mockResolvedValueOnce({ action, timestamp: last.getTime() });
  expect(await pickDate({ mode, date: first, minDate: first, maxDate: last })).toEqual(chosen);
  const more =
    mode === 'date' ? { minimumDate: first.getTime(), maximumDate: last.getTime() } : { is24Hour: true };
  expect(open.mock.lastCall).toMatchObject([{ value: first.getTime(), ...more }]);
});
