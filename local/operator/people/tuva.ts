/*
 * Builds a person with one line and one security product, and leaves the other areas empty.
 */
import { makeCustomer } from './build/customer';
import { bornFor } from './build/dates';
import { makeLine } from './build/line';
import { makeSecurityProduct } from './build/securityProduct';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Tuva Myrvangseter';
const belmoid = '70000007';

export const tuva: Person = {
  id: 'tuva',
  belmoid,
  name,
  about: 'Security package just bought, with nothing set up',
  makeData() {
    const self = makeCustomer({
      belmoid,
      name,
      birthDate: bornFor(31),
      address: 'Tjernbrinken 7, 9994 Vestlia',
    });
    // No settings are given here, so they stay as the empty areas have them, unlike for people
    // whose records use introductionsSeen. The line's number is repeated in the contact details.
    return {
      ...emptyAreas(),
      profile: self,
      contactDetails: {
        emailAddress: 'tuva@myrvangseter.example',
        phoneNumber: '4742650351',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: false,
      },
      securityProducts: [makeSecurityProduct(78570, 'S700701')],
      lines: [makeLine({ number: '4742650351', plan: 55400, self })],
    };
  },
};
