import { notFound, refuse } from '../api/refuse';
import type { Line } from '../people/build/line';
import type { Sim } from '../people/build/sim';
import type { PersonData } from '../people/PersonData';

/** The digits with their country code, which some requests leave out. */
export function numberOf(text: string): string {
  const digits = text.replace(/\D/g, '').replace(/^00/, '');
  return digits.length === 8 ? `47${digits}` : digits;
}

/** The subscription that a number belongs to: its own number, or that of one of its SIM cards. */
export function findLine({ lines }: PersonData, endUserId: string): Line {
  const number = numberOf(endUserId);
  const line =
    lines.find(({ subscription }) => subscription.msisdn === number) ??
    lines.find(({ sims }) => sims.some(({ msisdn }) => msisdn === number));
  if (!line) throw notFound(`The subscription ${number}`);
  return line;
}

export function findSim(customer: PersonData, endUserId: string): Sim {
  const number = numberOf(endUserId);
  const sim = findLine(customer, number).sims.find(({ msisdn }) => msisdn === number);
  if (!sim) throw notFound(`The SIM card ${number}`);
  return sim;
}

/** For changes that only the owner of the contract may make. */
export function checkOwner({ subscription }: Line) {
  if (!subscription.roles.includes('OWNER'))
    throw refuse(403, 21, 'Only the owner may change this subscription');
}
