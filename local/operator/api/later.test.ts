import { tuva } from '../people/tuva';
import { catchUp, later } from './later';

test('what is scheduled happens once its time has come, in order', () => {
  const setName = later('setName', (customer, firstName: string) => {
    customer.profile.firstName = `${customer.profile.firstName} ${firstName}`;
  });
  const customer = tuva.makeData();
  setName(9, customer, 'third');
  setName(5, customer, 'second');
  setName(2, customer, 'first');

  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const nameAfter = (seconds: number) => {
    clock.mockReturnValue(start + seconds * 1000 + 100);
    catchUp(customer);
    return customer.profile.firstName;
  };
  expect(nameAfter(1)).toBe('Tuva');
  expect(nameAfter(6)).toBe('Tuva first second');
  expect(nameAfter(7)).toBe('Tuva first second');
  expect(nameAfter(9)).toBe('Tuva first second third');
});
