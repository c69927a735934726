import { addMonths } from 'date-fns';
import type { SubscribedOffer } from '@/api-client/services/security-subscriptions/types';
import { both } from '../people/build/text';

export interface SecurityOffer {
  id: number;
  name: string;
  about: string;
  /** In kroner. */
  monthly: number;
  campaign?: { name: string; monthly: number; months: number };
  /** What a package includes. */
  children: SubscribedOffer[];
  /** Only one of these can be held at a time; an insurance is part of a package. */
  replaces: number[];
}

const child = (productOfferId: number, publicName: string): SubscribedOffer => ({
  productOfferId,
  publicName,
});
export const vpnOfferId = 78580;
/** Sold by itself, and part of every package. */
export const fraudInsuranceId = 78557;
const vpn = child(vpnOfferId, 'VPN');
const insurance = child(78578, both('Svindelforsikring', 'Fraud insurance'));

export const securityOffers: SecurityOffer[] = [
  {
    id: 78570,
    name: 'NUVEL',
    about: both('Varsler, beskytter og hjelper deg', 'Alerts, protects and helps you'),
    monthly: 129,
    campaign: { name: both('Tre måneder til 49 kr', 'Three months at kr 49'), monthly: 49, months: 3 },
    children: [
      child(78581, both('ID-overvåking', 'ID monitoring')),
      child(78585, both('Kredittovervåking', 'Credit monitoring')),
      vpn,
      insurance,
    ],
    replaces: [78565, fraudInsuranceId],
  },
  {
    id: 78565,
    name: 'NUVEL Basis',
    about: both('Det viktigste for å være trygg på nett', 'What matters most for being safe online'),
    monthly: 69,
    children: [child(78579, both('ID-overvåking Basis', 'ID monitoring Basis')), vpn, insurance],
    replaces: [78570, fraudInsuranceId],
  },
  {
    id: fraudInsuranceId,
    name: both('Svindelforsikring', 'Fraud insurance'),
    about: both('Hjelp når du er blitt lurt', 'Help when you were tricked'),
    monthly: 39,
    children: [],
    replaces: [78558],
  },
  {
    id: 78558,
    name: both('Svindelforsikring for husstanden', 'Fraud insurance for the household'),
    about: both('Hjelp til alle du bor med', 'Help for everyone you live with'),
    monthly: 59,
    children: [],
    replaces: [fraudInsuranceId],
  },
];

export function findSecurityOffer(id: number): SecurityOffer | undefined {
  return securityOffers.find((offer) => offer.id === id);
}

export const campaignEnd = ({ campaign }: SecurityOffer) => addMonths(new Date(), campaign?.months ?? 0);
