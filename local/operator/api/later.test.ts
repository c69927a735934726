import { tuva } from '../people/tuva';
import { catchUp, later } from './later';
import { notFound } from './refuse';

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

test('a change whose object no longer exists stops neither the next request nor later changes', () => {
  const closeLine = later('closeLine', () => {
    throw notFound('The subscription');
  });
  const setLastName = later('setLastName', (customer, lastName: string) => {
    customer.profile.lastName = lastName;
  });
  const customer = tuva.makeData();
  closeLine(-2, customer, undefined);
  setLastName(-1, customer, 'Ny');
  expect(catchUp(customer)).toBe(true);
  expect(customer.profile.lastName).toBe('Ny');
});
