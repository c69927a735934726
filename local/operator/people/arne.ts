import { makeHome } from './arne/home';
import { makeFixedInvoices } from './arne/invoices';
import { makeCustomer } from './build/customer';
import { bornFor, inDays, inMonths } from './build/dates';
import { makeMobileInvoice, paid } from './build/invoice';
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
      fixedInvoices: makeFixedInvoices(),
      mobileInvoices: {
        ...emptyAreas().mobileInvoices,
        invoices: [
          makeMobileInvoice('470100212', { amount: 379, dueDate: inDays(11), canBeDeferred: true }),
          ...[1, 2, 3].map((months) =>
            makeMobileInvoice(String(470100212 - months * 12), {
              amount: 379,
              dueDate: inMonths(-months),
              ...paid({ dueDate: inMonths(-months) }),
            }),
          ),
        ],
      },
      tvSubscriptions: [
        {
          subscriptionId: '61200431',
          pricePlanId: 112,
          fixedSubscriptionId: '61200431_1',
          address: 'Furustubben 21, 9996 Granlia',
          // Four packages are included: two are spent on streaming, the rest and some more on channels.
          usedPointCount: 45,
          subscribedProducts: [
            { productId: 'fjellflix-1', providerId: 'fjellflix' },
            { productId: 'sportsplay-1', providerId: 'sportsplay' },
            { productId: 'lyttebok-1', providerId: 'lyttebok' },
            { productId: 'ch-8' },
          ],
        },
      ],
      lines: [
        makeLine({
          number: '4749070118',
          plan: 55101,
          self,
          sims: [makeSim('4749070118', { device: makeDevice(4907, ['Torden', 'X1']) })],
        }),
        makeLine({
          number: '4749070125',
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
