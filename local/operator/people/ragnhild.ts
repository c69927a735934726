/*
 * Builds a person with three lines, two of her own and one that her employer owns and pays for.
 * Both customers are made first, then handed to the lines, and the filled areas replace the empty
 * ones.
 */
import { makeCompany, makeCustomer } from './build/customer';
import { bornFor } from './build/dates';
import { makeLine } from './build/line';
import { introductionsSeen } from './build/settings';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Ragnhild Storhaugmo';
const belmoid = '70000018';
const address = 'Rypestien 8, 9994 Fjellheim';

export const ragnhild: Person = {
  id: 'ragnhild',
  belmoid,
  name,
  about: 'Has her birthday today, and tries new services at home and at work',
  makeData() {
    // The 0 goes with the birthday today that the entry promises; the date is worked out anew
    // whenever the records are made.
    const self = makeCustomer({ belmoid, name, birthDate: bornFor(38, 0), address });
    // Passed to the third line alone, as both owner and payer.
    const employer = makeCompany({ belmoid: '70000019', name: 'Fjellheim Kartverksted AS', address });
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        emailAddress: 'ragnhild@kartverksted.example',
        phoneNumber: '4743360710',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: false,
      },
      lines: [
        makeLine({ number: '4743360710', plan: 55102, self, products: [23601], triesNewProducts: true }),
        makeLine({ number: '4743360721', plan: 55101, self, terminationFee: 990 }),
        makeLine({
          number: '4743360733',
          plan: 55701,
          self,
          owner: employer,
          payer: employer,
          triesNewProducts: true,
        }),
      ],
    };
  },
};
