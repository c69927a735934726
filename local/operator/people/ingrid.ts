import { makeCustomer } from './build/customer';
import { bornFor, inDays } from './build/dates';
import { makeMobileInvoice } from './build/invoice';
import { makeLine } from './build/line';
import { makeSecurityProduct } from './build/securityProduct';
import { introductionsSeen } from './build/settings';
import { makeDevice, makeSim } from './build/sim';
import { both } from './build/text';
import { makeMonitoring } from './ingrid/monitoring';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Ingrid Myrvangseter';
const belmoid = '70000005';

export const ingrid: Person = {
  id: 'ingrid',
  belmoid,
  name,
  about: 'Security package with all monitoring, alerts and debts',
  makeData() {
    const self = makeCustomer({
      belmoid,
      name,
      birthDate: bornFor(64),
      address: 'Tjernbrinken 5, 9994 Vestlia',
    });
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        emailAddress: 'ingrid@myrvangseter.example',
        phoneNumber: '4742650340',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: true,
      },
      monitoring: makeMonitoring(),
      mobileInvoices: {
        ...emptyAreas().mobileInvoices,
        invoices: [makeMobileInvoice('426100077', { amount: 598, dueDate: inDays(-2), canBeDeferred: true })],
      },
      securityProducts: [makeSecurityProduct(78570, 'S700501'), makeSecurityProduct(78558, 'S700502', true)],
      vpnDevices: {
        // As many devices as the VPN allows.
        consumer: ['PC', 'Nettbrett', 'Telefon', 'TV-boks'].map((name, index) => ({
          deviceId: `d-4265034${index}`,
          name: `Ingrids ${name}`,
          type: name,
        })),
        business: [],
      },
      cloudStorage: {
        quotaGb: 10,
        usedSpaceGb: 10,
        outOfQuota: true,
        userHealth: 'WARNING',
        userHealthText: both('Det er ikke plass til flere bilder', 'There is no room for more pictures'),
        lastConnectionTime: inDays(-9),
      },
      contactsApp: { hasAccount: true, lastSync: inDays(-40), userHealth: 'WARNING' },
      debt: {
        consent: { active: true, expiresAt: inDays(12) },
        hasAlerts: true,
        loans: [
          { creditorName: 'Granbanken', creditLimit: 2_500_000, creditType: 'KREDITTKORT' },
          { creditorName: 'Kjøpefest Kreditt', creditLimit: 1_000_000, creditType: 'FAKTURERINGSKORT' },
          { creditorName: 'Fjordkreditt', creditLimit: 20_000_000, creditType: 'NEDBETALINGSLAAN' },
          { creditorName: 'Strikkegleden Konto', creditLimit: 1_234_567, creditType: 'KREDITTKORT' },
        ],
      },
      lines: [
        makeLine({
          number: '4742650340',
          plan: 55400,
          self,
          products: [52426],
          sims: [makeSim('4742650340', { device: makeDevice(4265, ['Lysning', 'Enkel']) })],
        }),
      ],
    };
  },
};
