import type { Handset, HandsetAgreement, HandsetInsurance } from '@/api-client/services/handsets/types';
import type { SimCard, SimCardType } from '@/api-client/shared-types';
import type { ESimProfileStatus, HandsetsV1BarringStatusStatus } from '@/api-client/value-sets';
import { inMonths } from './dates';
import { both, local } from './text';

/** A SIM card as the operator keeps it; every service that shows SIM cards reads this one record. */
export interface Sim {
  type: SimCardType;
  msisdn: string;
  iccId: string;
  imsi: string;
  network: SimCard['network'];
  barring: HandsetsV1BarringStatusStatus;
  inventoryProductId: number;
  productionDate: Date;
  personalName?: string;
  esim?: ESimProfileStatus;
  device?: Handset;
}

type SimFacts = Partial<Omit<Sim, 'msisdn'>>;

/** Serial numbers follow from the number; 99 is nobody's network. */
export const makeSim = (msisdn: string, facts: SimFacts = {}): Sim => ({
  type: 'MAIN',
  msisdn,
  iccId: `89479900${msisdn.slice(-8).padStart(12, '0')}`,
  imsi: `24299${msisdn.slice(-8).padStart(10, '0')}`,
  network: '4G',
  barring: 'OPEN',
  inventoryProductId: Number(msisdn.slice(-8)) + 1,
  productionDate: inMonths(-20),
  ...facts,
});

export const makeDevice = (
  serial: number,
  [vendor, model]: [vendor: string, model: string],
  facts: Partial<Handset> = {},
): Handset => ({
  imei: `00${String(serial).padStart(13, '0')}`,
  vendor,
  model,
  image: { url: local('/images/devices/phone.png') },
  ...facts,
});

const insurances = {
  PLUS: [
    both('Mobilforsikring Pluss', 'Phone insurance Plus'),
    both('Skade, tyveri og tap', 'Damage, theft and loss'),
  ],
  SCREEN: [both('Skjermforsikring', 'Screen insurance'), both('Knust skjerm', 'A broken screen')],
} as const;

export const makeInsurance = (kind: keyof typeof insurances, insuranceId: number): HandsetInsurance => ({
  insuranceId,
  inventoryProductId: insuranceId + 1,
  name: insurances[kind][0],
  insuranceType: `INSURANCE_${kind}`,
  texts: [{ type: 'ONE_LINE_DESCRIPTION', value: insurances[kind][1] }],
});

/** A device that is paid month by month for two years. */
export const makeDeviceAgreement = (
  monthlyFee: number,
  monthsPaid: number,
  marketType: HandsetAgreement['marketType'] = 'PRIVATE',
): HandsetAgreement => ({
  fromDate: inMonths(-monthsPaid),
  toDate: inMonths(24 - monthsPaid),
  monthlyFee,
  marketType,
  texts: [
    {
      type: 'ONE_LINE_DESCRIPTION',
      value: both('Bytt til ny telefon etter 24 måneder', 'Change to a new phone after 24 months'),
    },
  ],
});
