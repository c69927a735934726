import { makeCompany, makeCustomer } from './build/customer';
import { bornFor } from './build/dates';
import { makeDeduction } from './build/invoiceControl';
import { makeLine } from './build/line';
import { introductionsSeen } from './build/settings';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Henrik Tverrelvmo';
const belmoid = '70000008';
const address = 'Kaldbekken 3, 9992 Granhamn';

export const henrik: Person = {
  id: 'henrik',
  belmoid,
  name,
  about: 'Employee with a single number under invoice control, and prices hidden',
  makeData() {
    const self = makeCustomer({ belmoid, name, birthDate: bornFor(44), address });
    const employer = makeCompany({ belmoid: '70000081', name: 'Granhamn Fjellsikring AS', address });
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        emailAddress: 'henrik@fjellsikring.example',
        phoneNumber: '4744190310',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: false,
      },
      deductions: { 4744190310: [makeDeduction(70414, 1, { abroad: 320 }), makeDeduction(70379, 2, {})] },
      lines: [
        makeLine({
          number: '4744190310',
          plan: 55702,
          self,
          owner: employer,
          payer: employer,
          prices: [],
          subscription: { hasInvoiceControl: true, invoiceControlVersion: 2 },
        }),
      ],
    };
  },
};
