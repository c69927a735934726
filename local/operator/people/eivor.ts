import { makeCompany, makeCustomer } from './build/customer';
import { bornFor, inDays, inMonths } from './build/dates';
import { makeMobileInvoice } from './build/invoice';
import { makeLine } from './build/line';
import { introductionsSeen } from './build/settings';
import { makeDevice, makeDeviceAgreement, makeInsurance, makeSim } from './build/sim';
import { local } from './build/text';
import { makeWorkEquipment } from './build/workEquipment';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Eivor Tangstad';
const belmoid = '70000051';
const address = 'Svaberget 9, 9994 Tangvika';

export const eivor: Person = {
  id: 'eivor',
  belmoid,
  name,
  about: 'Devices of every kind: a parent’s agreement, a watch, an insurance that ends, an eSIM turned off',
  makeData() {
    const self = makeCustomer({ belmoid, name, birthDate: bornFor(23), address });
    const parent = makeCustomer({
      belmoid: '70000052',
      name: 'Halvard Tangstad',
      birthDate: bornFor(54),
      address,
    });
    const employer = makeCompany({ belmoid: '70000053', name: 'Tangvika Tauverk AS', address });
    const watchAgreement = makeDeviceAgreement(149, 5);
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        emailAddress: 'eivor@tauverk.example',
        phoneNumber: '4749120150',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: false,
      },
      mobileInvoices: {
        ...emptyAreas().mobileInvoices,
        invoices: [
          makeMobileInvoice('491200214', {
            amount: 879,
            dueDate: inMonths(-2),
            status: 'DEBT_COLLECTION_OPEN',
          }),
        ],
      },
      workEquipment: [
        {
          ...makeWorkEquipment('4749120160', 'Tangvika Tauverk AS'),
          onboarding: { hasOnboarded: false, onboardingUrl: local('/web/ostrik/kom-i-gang') },
        },
      ],
      lines: [
        makeLine({
          number: '4749120150',
          plan: 56122,
          self,
          owner: parent,
          payer: parent,
          sims: [
            makeSim('4749120150', {
              device: makeDevice(4912, ['Torden', 'X2'], {
                insurances: [makeInsurance(81001)],
                agreement: makeDeviceAgreement(329, 26),
              }),
              insuredSince: inMonths(-9),
              insuredUntil: inDays(40),
            }),
            makeSim('4749120151', {
              type: 'TWIN',
              esim: 'ENABLED',
              device: makeDevice(4913, ['Torden', 'Watch'], { agreement: watchAgreement, watchAgreement }),
            }),
          ],
        }),
        makeLine({
          number: '4749120160',
          plan: 55701,
          self,
          owner: employer,
          payer: employer,
          sims: [
            makeSim('4749120160', { esim: 'DISABLED', device: makeDevice(4914, ['Lysning', 'Lett 5']) }),
          ],
          subscription: { hasOstrik: true },
        }),
      ],
    };
  },
};
