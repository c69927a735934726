import type { ContactDetails, CustomerRecord } from '@/api-client/services/customers/types';
import { getSpeed } from '../../catalogue/broadband';
import { makeCustomer } from '../build/customer';
import { bornFor, inDays } from '../build/dates';
import { makeBroadband, makeFixedDevice, makeFixedOrder, makeTv } from '../build/fixed';
import { both, local } from '../build/text';
import type { Areas } from '../PersonData';

const home = { id: 880021, address: 'Furustubben 21, 9996 Granlia' };
const flat = { id: 880023, address: 'Furustubben 23 B, 9996 Granlia' };
const cabin = { id: 880109, address: 'Hyttetoppen 9, 9998 Fjellstø' };
const boathouse = { id: 880204, address: 'Naustveien 4, 9997 Storvika' };

/** Fibre and TV at home, wireless broadband at the cabin, fibre from the newer platform in the flat he lets. */
export const makeHome = (
  self: CustomerRecord,
  contact: ContactDetails,
): Pick<Areas, 'fixedLines' | 'consumerLines' | 'fixedOrders'> => ({
  fixedLines: [
    makeBroadband('FIBER', 64102, {
      id: '61200430',
      place: home,
      self,
      devices: [makeFixedDevice('d-4301', 'Ruter W6'), makeFixedDevice('d-4302', 'Wifi-forsterker', false)],
    }),
    makeTv('Jorvo & Streaming', 599, {
      id: '61200431_1',
      place: home,
      self,
      devices: [makeFixedDevice('d-4311', 'TV-boks 4K')],
      subscription: { accountId: '61200431', legalOperations: ['selectContent', 'terminate'] },
    }),
    makeBroadband('FMBB', 64202, {
      id: '61200432',
      place: cabin,
      self,
      payer: makeCustomer({
        belmoid: '70000041',
        name: 'Solveig Solbakkmyr',
        birthDate: bornFor(55),
        address: home.address,
      }),
      devices: [makeFixedDevice('d-4321', 'Ruter 5G')],
      subscription: { directoryNumber: '49070125' },
    }),
  ],
  consumerLines: [
    {
      identifier: { type: 'BROADBAND', value: 7300221 },
      speedId: 64101,
      circuitId: 990221,
      place: flat,
      router: { id: 64901, name: 'Ruter W7', monthlyPrice: 69 },
    },
  ],
  fixedOrders: [
    makeFixedOrder({
      orderId: 'F100481',
      subscriptionId: '61200448',
      orderStatus: 'WAITING_FOR_KOD',
      statusDescription: both('Vi planlegger utbyggingen', 'We are planning the network'),
      orderDate: inDays(-48),
      self,
      contact,
      place: boathouse,
      speed: getSpeed('FIBER', 64103),
      establishment: 990,
      plannedInformation: {
        plannedDate: both('Neste sommer', 'Next summer'),
        projectLinks: [
          { type: 'ORDER', url: local('/web/fiber/storvika/bestill') },
          { type: 'INFORMATION', url: local('/web/fiber/storvika') },
        ],
      },
    }),
    makeFixedOrder({
      orderId: 'F100455',
      subscriptionId: '61200445',
      orderStatus: 'OPEN',
      statusDescription: both('Bestillingen er mottatt', 'We have received the order'),
      orderDate: inDays(-3),
      self,
      contact,
      place: cabin,
      speed: getSpeed('FIBER', 64101),
      establishment: 990,
    }),
    makeFixedOrder({
      orderId: 'F100390',
      subscriptionId: '61200439',
      orderStatus: 'CANCELLED_BY_CUSTOMER',
      statusDescription: both('Kansellert av deg', 'Cancelled by you'),
      orderDate: inDays(-90),
      self,
      contact,
      place: flat,
      speed: getSpeed('FIBER', 64104),
    }),
    makeFixedOrder({
      orderId: 'F100201',
      subscriptionId: '61200430',
      orderStatus: 'COMPLETED',
      statusDescription: both('Levert', 'Delivered'),
      orderDate: inDays(-700),
      self,
      contact,
      place: home,
      speed: getSpeed('FIBER', 64102),
      establishment: 990,
    }),
  ],
});
