import type { InsuranceCategory } from '@/api-client/services/hardware-subscriptions/types';
import { both } from '../people/build/text';

export interface DeviceInsurance {
  id: number;
  kind: 'PLUS' | 'SCREEN' | 'DUVO';
  category: InsuranceCategory;
  name: string;
  headline: string;
  about: string;
  /** In kroner. */
  monthlyPrice: number;
  campaign?: { monthlyPrice: number; months: number };
}

export const deviceInsurances: DeviceInsurance[] = [
  {
    id: 81001,
    kind: 'PLUS',
    category: 'PLUS_INSURANCES',
    name: both('Mobilforsikring Pluss', 'Phone insurance Plus'),
    headline: both('Skade, tyveri og tap', 'Damage, theft and loss'),
    about: both(
      '<p>Dekker skade, tyveri og tap i hele verden. Egenandelen er 590 kr.</p>',
      '<p>Covers damage, theft and loss all over the world. You pay the first 590 kr.</p>',
    ),
    monthlyPrice: 129,
    campaign: { monthlyPrice: 79, months: 3 },
  },
  {
    id: 81011,
    kind: 'SCREEN',
    category: 'SCREEN_INSURANCES',
    name: both('Skjermforsikring', 'Screen insurance'),
    headline: both('Knust skjerm', 'A broken screen'),
    about: both(
      '<p>Dekker bytte av knust skjerm. Egenandelen er 290 kr.</p>',
      '<p>Covers the change of a broken screen. You pay the first 290 kr.</p>',
    ),
    monthlyPrice: 49,
  },
  {
    id: 81021,
    kind: 'DUVO',
    category: 'DUVO_INSURANCES',
    name: both('Bytteforsikring', 'Exchange insurance'),
    headline: both('Ny telefon når den gamle er skadet', 'A new phone when the old one is damaged'),
    about: both(
      '<p>Telefonen byttes i en tilsvarende når den ikke kan repareres.</p>',
      '<p>The phone is exchanged for a similar one when it is beyond repair.</p>',
    ),
    monthlyPrice: 99,
  },
];

export const findInsurance = (id: number) => deviceInsurances.find((insurance) => insurance.id === id);
