import type { PersonData } from '../people/PersonData';
import { Refusal } from './refuse';

/** A scheduled change of a person's records. */
export interface Event {
  name: string;
  at: number;
  facts: unknown;
}

const changes = new Map<string, (customer: PersonData, facts: never) => void>();

/**
 * A change that follows some time after a request: an order completes, a payment goes through.
 * The returned function schedules it, with facts that can be stored, since the server may restart in between.
 */
export function later<Facts>(name: string, change: (customer: PersonData, facts: Facts) => void) {
  if (changes.has(name)) throw new Error(`"${name}" is scheduled elsewhere already`);
  changes.set(name, change);
  return (seconds: number, customer: PersonData, facts: Facts) => {
    customer.events.push({ name, at: Date.now() + seconds * 1000, facts });
  };
}

/** Makes the changes that are due, in their order. Returns whether there were any. */
export function catchUp(customer: PersonData): boolean {
  const isDue = ({ at }: Event) => at <= Date.now();
  const due = customer.events.filter(isDue).sort((a, b) => a.at - b.at);
  if (!due.length) return false;
  customer.events = customer.events.filter((event) => !due.includes(event));
  for (const { name, facts } of due) {
    try {
      changes.get(name)?.(customer, facts as never);
    } catch (error) {
      // The object to change may no longer exist. That must not fail the request that comes next.
      if (!(error instanceof Refusal)) throw error;
    }
  }
  return true;
}
