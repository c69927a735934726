import { makeCosts } from './amina/costs';
import { makeCompany, makeCustomer } from './build/customer';
import { bornFor } from './build/dates';
import { makeLine } from './build/line';
import { makeDevice, makeDeviceAgreement, makeSim } from './build/sim';
import { both } from './build/text';
import { makeWorkEquipment } from './build/workEquipment';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Amina Haugslien';
const belmoid = '70000003';
const address = 'Verkstedgangen 44, 9992 Granhamn';

export const amina: Person = {
  id: 'amina',
  belmoid,
  name,
  about: 'Employee whose company pays, with two numbers under invoice control and private extras',
  makeData() {
    const self = makeCustomer({
      belmoid,
      name,
      birthDate: bornFor(35),
      address: 'Kveldsveien 8, 9992 Granhamn',
    });
    const employer = makeCompany({ belmoid: '70000031', name: 'Nordhamn Skipsverksted AS', address });
    const work = { self, owner: employer, payer: employer };
    return {
      ...emptyAreas(),
      profile: self,
      contactDetails: {
        emailAddress: 'amina@nordhamn.example',
        phoneNumber: '4744180230',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: true,
      },
      ...makeCosts(),
      messagedNumbers: ['4744180230'],
      quiz: { streak: 3, passed: [] },
      vpnDevices: {
        consumer: [],
        business: [{ deviceId: 'd-44180231', name: both('Jobb-PC', 'Work laptop'), type: 'Windows' }],
      },
      workEquipment: [makeWorkEquipment('4744180230', 'Nordhamn Skipsverksted AS')],
      employeePayments: [
        {
          msisdn: '4744180230',
          productOfferId: 79101,
          productOfferName: both('Privat data 10 GB', 'Private data 10 GB'),
          status: 'ACTIVE',
          vippsAgreementId: 'agr-79101',
        },
      ],
      lines: [
        makeLine({
          ...work,
          number: '4744180230',
          plan: 55701,
          products: [53792, 79101],
          usage: { gigabytes: 21, calls: 31, texts: 12, services: 2, payer: 'PRIVATE' },
          sims: [
            makeSim('4744180230', {
              device: makeDevice(4418, ['Lysning', 'Pro 9'], {
                agreement: makeDeviceAgreement(399, 8, 'CORPORATE'),
              }),
            }),
            makeSim('4744180231', { type: 'DATACARD1', personalName: 'Bærbar PC' }),
          ],
          subscription: {
            hasInvoiceControl: true,
            invoiceControlVersion: 2,
            hasOstrik: true,
            isMemberOfBrevolaAgreement: true,
          },
        }),
        makeLine({
          ...work,
          number: '4744180240',
          plan: 55702,
          products: [54760],
          prices: [],
          subscription: { hasInvoiceControl: true, invoiceControlVersion: 2 },
        }),
      ],
    };
  },
};
