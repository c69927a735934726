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
      'Dekker i hele verden:\n- skade\n- tyveri og tap\n\nEgenandelen er 590 kr.',
      'Covers all over the world:\n- damage\n- theft and loss\n\nYou pay the first 590 kr.',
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
      'Dekker bytte av knust skjerm. Egenandelen er 290 kr.',
      'Covers the change of a broken screen. You pay the first 290 kr.',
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
      'Telefonen byttes i en tilsvarende når den ikke kan repareres.',
      'The phone is exchanged for a similar one when it is beyond repair.',
    ),
    monthlyPrice: 99,
  },
];

export const findInsurance = (id: number) => deviceInsurances.find((insurance) => insurance.id === id);
