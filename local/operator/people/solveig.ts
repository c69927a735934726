/*
 * Builds a person with two lines of her own and one that her employer owns and pays for. The third
 * line is also tied to the employee payment, by phone number and product.
 */
import { makeCompany, makeCustomer } from './build/customer';
import { bornFor } from './build/dates';
import { makeLine } from './build/line';
import { introductionsSeen } from './build/settings';
import { both } from './build/text';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Solveig Lundemo';
const belmoid = '70000009';
const address = 'Bekkefaret 14, 9991 Nordvika';

export const solveig: Person = {
  id: 'solveig',
  belmoid,
  name,
  about: 'Packages of every kind, a plan that can become another, and orders that take their time',
  makeData() {
    const self = makeCustomer({ belmoid, name, birthDate: bornFor(49), address });
    // Owner and payer of the third line, while self is still the person.
    const employer = makeCompany({ belmoid: '70000091', name: 'Nordvika Skogplanting AS', address });
    // The payment's msisdn and productOfferId must match the third line, 4742870433 with product
    // 79101. On the first line, both keys of changing, 52426 and 54976, also stand in products, so
    // a product with a change under way is still listed. The recommended 23503 is not among them.
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        emailAddress: 'solveig@skogplanting.example',
        phoneNumber: '4742870410',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: false,
      },
      employeePayments: [
        {
          msisdn: '4742870433',
          productOfferId: 79101,
          productOfferName: both('Privat data 10 GB', 'Private data 10 GB'),
          status: 'STOPPED',
          vippsAgreementId: 'agr-79101',
        },
      ],
      lines: [
        makeLine({
          number: '4742870410',
          plan: 55102,
          self,
          products: [23511, 23551, 52426, 54976],
          changing: { 52426: 'NEW_OPEN', 54976: 'REMOVE_CANCEL' },
          recommended: [23503],
          usage: { gigabytes: 4, carriedOver: 10, includedMinutes: 300, abroad: { gigabytes: 0.2 } },
          subscription: { hybrid: { isTransferable: true } },
        }),
        makeLine({ number: '4742870421', plan: 55398, self, products: [23521] }),
        makeLine({
          number: '4742870433',
          plan: 55701,
          self,
          owner: employer,
          payer: employer,
          products: [79101],
        }),
      ],
    };
  },
};
