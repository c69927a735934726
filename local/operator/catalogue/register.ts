import { makeCustomer } from '../people/build/customer';

/** Customers that anyone finds by name, date of birth and post code. */
export const register = [
  makeCustomer({
    belmoid: '70000091',
    name: 'Frida Ekrheimdal',
    birthDate: new Date('1990-03-05T12:00:00Z'),
    address: 'Ekornfaret 4, 9994 Vestlia',
  }),
];
