/*
 * Builds the records of a prepaid user, where one phone number joins the contact details, the
 * prepaid account, the line and its SIM card. It is repeated as a literal in each of them, so all
 * must change together.
 */
import { makeCustomer } from './build/customer';
import { bornFor, inDays, inMonths } from './build/dates';
import { makeLine } from './build/line';
import { introductionsSeen } from './build/settings';
import { makeDevice, makeSim } from './build/sim';
import { both } from './build/text';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Sander Lyngmoen';
const belmoid = '70000002';

export const sander: Person = {
  id: 'sander',
  belmoid,
  name,
  about: 'Young prepaid user with a balance and a call circle',
  // Recharges, receipts and the lock on a number in the call circle are dated relative to the
  // call, so the records must be built when needed and not once at start.
  makeData() {
    const self = makeCustomer({
      belmoid,
      name,
      birthDate: bornFor(19, 0),
      address: 'Nøstekroken 3, 9995 Bjørkevåg',
    });
    // Naming mobileInvoices replaces that whole area, so its empty version is spread again inside
    // it; without that, only the receipts would be there. The two receipts match the two latest
    // recharges in day and amount, 200 six days ago and 400 twenty-nine days ago, and should be
    // changed in step with them. The call circle holds two numbers out of three, which leaves one
    // place free.
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        phoneNumber: '4743221060',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: false,
      },
      mobileInvoices: {
        ...emptyAreas().mobileInvoices,
        vippsReceipts: [
          { invoiceId: '900432061', invoiceDate: inDays(-6), amount: 200 },
          { invoiceId: '900431544', invoiceDate: inDays(-29), amount: 400 },
        ],
      },
      prepaidAccounts: [
        {
          msisdn: '4743221060',
          balance: 143.5,
          recharges: [
            { timestamp: inDays(-6), paidAmount: 200, bonusAmount: 0 },
            { timestamp: inDays(-29), paidAmount: 400, bonusAmount: 50 },
            { timestamp: inMonths(-2), paidAmount: 100, bonusAmount: 0 },
            { timestamp: inMonths(-3), paidAmount: 200, bonusAmount: 0 },
          ],
        },
      ],
      lines: [
        makeLine({
          number: '4743221060',
          plan: 55501,
          usage: { gigabytes: 0.8, calls: 6, texts: 11 },
          self,
          sims: [makeSim('4743221060', { device: makeDevice(4322, ['Torden', 'Lite']) })],
          subscription: {
            prepaidCallCircle: {
              name: both('Ringevenner', 'Call circle'),
              texts: [
                {
                  type: 'PRODUCT_DESCRIPTION',
                  value: both('Ring tre venner uten å betale.', 'Call three friends without paying.'),
                },
              ],
              sizeOfCallCircle: 3,
              numbers: [
                { msisdn: '4743221071', locked: true, unlocksAt: inDays(17) },
                { msisdn: '4743221072', locked: false },
              ],
            },
          },
        }),
      ],
    };
  },
};
