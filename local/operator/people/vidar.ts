/*
 * Builds a person with several broadband lines spread over three places, plus one mobile line, a
 * fixed order and a consumer line. The places are constants that the lines and the order refer to,
 * so records at the same place share id and address. Customers and contact details are made first
 * in the function, then reused in the returned object.
 */
import { getSpeed } from '../catalogue/broadband';
import { makeCompany, makeCustomer } from './build/customer';
import { bornFor, inDays } from './build/dates';
import { makeBroadband, makeFixedDevice, makeFixedOrder } from './build/fixed';
import { makeLine } from './build/line';
import { both } from './build/text';
import { usualVoiceMail } from './build/voiceMail';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Vidar Kaimann';
const belmoid = '70000016';

/**
 * Shared by the first fibre line and the consumer line; its address is also that of the
 * association.
 */
const flat = { id: 880311, address: 'Kaiplassen 7, 9997 Storvika' };
const farm = { id: 880312, address: 'Myrveien 40, 9996 Granlia' };
/**
 * The profile spells out this same address, so the two must change together. Both the third
 * broadband line and the order are here: the line has speed 64103, the order asks for 64102.
 */
const house = { id: 880313, address: 'Lyngbakken 3, 9996 Granlia' };

export const vidar: Person = {
  id: 'vidar',
  belmoid,
  name,
  about:
    'Broadband of every other kind: through an association, slow antenna, campaign price, nothing to change to',
  makeData() {
    const self = makeCustomer({
      belmoid,
      name,
      birthDate: bornFor(55),
      address: 'Lyngbakken 3, 9996 Granlia',
    });
    // Leaves out the two newsletter flags, which are added where it is spread: in the person's
    // contact details and in the order. The phone number is also that of the mobile line, and the
    // FMBB line has it without the first two digits, as 49070133.
    const contact = { emailAddress: 'vidar@kaimann.example', phoneNumber: '4749070133' };
    // Owns and pays for the first fibre line, while the person is passed as self.
    const association = makeCompany({
      belmoid: '70000017',
      name: 'Kaiplassen Borettslag',
      address: flat.address,
    });
    // In the mobile line, voiceMail comes after the spread of makeLine, so that the version with
    // the PIN turned on wins; the other way round it could be overwritten. The second push
    // subscription has neither deviceOS nor appId, so readers must cope without them. In the
    // order's extra line the discount cancels the one-time price, 490 - 490 = 0, and the 599 a
    // month remains.
    return {
      ...emptyAreas(),
      profile: self,
      contactDetails: { ...contact, subscribingToSmsNewsLetter: false, subscribingToEmailNewsLetter: false },
      pushSubscriptions: [
        {
          deviceToken: 'another-phone-of-vidar-with-a-long-token',
          deviceDescription: 'Torden X1',
          deviceOS: 'ANDROID',
          appId: 'ruza-veltrum',
        },
        { deviceToken: 'an-old-tablet-of-vidar', deviceDescription: 'Old tablet' },
      ],
      lines: [
        {
          ...makeLine({
            number: '4749070133',
            plan: 55601,
            self,
            subscription: {
              fmbbInformation: { installationAddress: { streetName: 'Myrveien', streetNumber: '40' } },
            },
          }),
          voiceMail: { ...usualVoiceMail(), directAccessPinEnabled: true, pinCode: '' },
        },
      ],
      fixedLines: [
        makeBroadband('FIBER', 64101, {
          id: '61200450',
          place: flat,
          self,
          owner: association,
          payer: association,
          devices: [makeFixedDevice('d-4501', 'Ruter W6')],
          subscription: { agreementInfo: { type: 'drevel' } },
        }),
        makeBroadband('FMBB', 64202, {
          id: '61200451',
          place: farm,
          self,
          devices: [makeFixedDevice('d-4511', 'Antenne 4G')],
          subscription: {
            directoryNumber: '49070133',
            products: [{ productId: '77282', names: { text: 'Antenne 4G' } }],
          },
        }),
        makeBroadband('FIBER', 64103, {
          id: '61200452',
          place: house,
          self,
          monthlyCampaignPrice: 599,
          subscription: { legalOperations: ['terminate'] },
        }),
      ],
      fixedOrders: [
        makeFixedOrder({
          orderId: 'F100512',
          subscriptionId: '61200460',
          orderStatus: 'INSTALLATION',
          statusDescription: both('Montøren kommer', 'The fitter is coming'),
          orderDate: inDays(-9),
          self,
          contact: { ...contact, subscribingToSmsNewsLetter: false, subscribingToEmailNewsLetter: false },
          place: house,
          speed: getSpeed('FIBER', 64102),
          extraLines: [
            {
              productName: 'Jorvo & Streaming',
              productCategory: 'TV',
              action: 'ORDERED',
              prices: { MONTHLY: { amount: 599 }, ONE_TIME: { amount: 490 } },
              discounts: { ONE_TIME: { price: { amount: -490 } } },
            },
          ],
        }),
      ],
      consumerLines: [
        {
          identifier: { type: 'BROADBAND', value: 7300231 },
          speedId: 64103,
          circuitId: 990231,
          place: flat,
          router: { id: 64901, name: 'Ruter W7', monthlyPrice: 69 },
        },
      ],
    };
  },
};
