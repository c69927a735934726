import type { Handset, HandsetAgreement, HandsetInsurance } from '@/api-client/services/handsets/types';
import type { DeviceAgreement } from '@/api-client/services/hardware-subscriptions/types';
import type { SimCard, SimCardType } from '@/api-client/shared-types';
import type { ESimProfileStatus, HandsetsV1BarringStatusStatus } from '@/api-client/value-sets';
import { findInsurance } from '../../catalogue/insurances';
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
  /** The code that the customer blocked the card with. */
  barringPin?: string;
  inventoryProductId: number;
  productionDate: Date;
  personalName?: string;
  esim?: ESimProfileStatus;
  device?: Handset;
  /** When the device's insurance was ordered; a campaign counts from then. */
  insuredSince?: Date;
  /** When the insurance ends, if it was cancelled. */
  insuredUntil?: Date;
}

type SimFacts = Partial<Omit<Sim, 'msisdn'>>;

/** Serial numbers follow from the number; 99 is no operator's network. */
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

export function makeInsurance(insuranceId: number): HandsetInsurance {
  const insurance = findInsurance(insuranceId);
  if (!insurance) throw new Error(`there is no insurance ${insuranceId}`);
  return {
    insuranceId,
    inventoryProductId: insuranceId + 1,
    name: insurance.name,
    insuranceType: `INSURANCE_${insurance.kind}`,
    texts: [{ type: 'ONE_LINE_DESCRIPTION', value: insurance.headline }],
  };
}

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

/** A device that doesn't sit in one of the customer's subscriptions, paid over two years. */
export function makeDownPayment(
  serial: number,
  [manufacturer, model]: [manufacturer: string, model: string],
  { monthlyFee, monthsPaid }: { monthlyFee: number; monthsPaid: number },
): DeviceAgreement {
  const { imei = '', image } = makeDevice(serial, [manufacturer, model]);
  return {
    hardware: { imei, manufacturer, model, imageUrl: image?.url },
    validFrom: inMonths(-monthsPaid),
    validTo: inMonths(24 - monthsPaid),
    prices: { monthlyListPrice: { value: monthlyFee } },
    texts: {
      productDescription: {
        value: both(
          '<p>Når alle avdragene er betalt, er enheten din.</p>',
          '<p>Once all instalments are paid, the device is yours.</p>',
        ),
      },
    },
  };
}
