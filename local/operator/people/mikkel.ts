/*
 * Builds the records of a customer who has an order but no lines: the empty areas come first, and
 * a profile, contact details and one mobile order take their places.
 */
import { makeCustomer } from './build/customer';
import { bornFor, inDays } from './build/dates';
import { makeMobileOrder } from './build/mobileOrder';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Mikkel Strandlien';
const belmoid = '70000006';

export const mikkel: Person = {
  id: 'mikkel',
  belmoid,
  name,
  about: 'New customer without a subscription, moving a number in',
  // Order matters in this object: had the spread come last, the empty versions would replace the
  // three areas that are filled in here.
  makeData: () => ({
    ...emptyAreas(),
    profile: makeCustomer({ belmoid, name, birthDate: bornFor(27), address: 'Kaiplassen 2, 9997 Storvika' }),
    contactDetails: { subscribingToSmsNewsLetter: false, subscribingToEmailNewsLetter: false },
    mobileOrders: [
      makeMobileOrder({ number: '4743960215', plan: 55102, isEsim: true, importedAt: inDays(4) }),
    ],
  }),
};
