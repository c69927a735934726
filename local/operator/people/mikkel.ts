import { makeCustomer } from './build/customer';
import { bornFor } from './build/dates';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Mikkel Strandlien';
const belmoid = '70000006';

export const mikkel: Person = {
  id: 'mikkel',
  belmoid,
  name,
  about: 'New customer without a subscription, moving a number in',
  makeData: () => ({
    ...emptyAreas(),
    profile: makeCustomer({ belmoid, name, birthDate: bornFor(27), address: 'Kaiplassen 2, 9997 Storvika' }),
    contactDetails: { subscribingToSmsNewsLetter: false, subscribingToEmailNewsLetter: false },
  }),
};
