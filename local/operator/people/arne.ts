import { makeHome } from './arne/home';
import { makeCustomer } from './build/customer';
import { bornFor } from './build/dates';
import { makeLine } from './build/line';
import { makeDevice, makeSim } from './build/sim';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Arne Solbakkmyr';
const belmoid = '70000004';

export const arne: Person = {
  id: 'arne',
  belmoid,
  name,
  about: 'Fibre and TV at home, wireless broadband at the cabin',
  makeData() {
    const self = makeCustomer({
      belmoid,
      name,
      birthDate: bornFor(58),
      address: 'Furustubben 21, 9996 Granlia',
    });
    const contactDetails = {
      emailAddress: 'arne@solbakkmyr.example',
      phoneNumber: '4749070118',
      subscribingToSmsNewsLetter: true,
      subscribingToEmailNewsLetter: true,
    };
    return {
      ...emptyAreas(),
      profile: self,
      contactDetails,
      ...makeHome(self, contactDetails),
      lines: [
        makeLine({
          number: '49070118',
          plan: 55101,
          self,
          sims: [makeSim('49070118', { device: makeDevice(4907, ['Torden', 'X1']) })],
        }),
        makeLine({
          number: '49070125',
          plan: 55601,
          self,
          subscription: {
            fmbbInformation: { installationAddress: { streetName: 'Hyttetoppen', streetNumber: '9' } },
          },
        }),
      ],
    };
  },
};
