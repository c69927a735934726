import type { Level } from '../identity/tokens';
import type { PersonData } from '../people/PersonData';
import type { AnswerOf, ArrivingAt, OperationName } from './operations';

export type Arrival<Name extends OperationName> = ArrivingAt<Name> & {
  /** All records of who is logged in; a handler changes them in place. */
  customer: PersonData;
  /** The assurance level of the login. */
  level: Level;
  language: 'NO' | 'EN';
  headers: Readonly<Record<string, string | string[] | undefined>>;
};
export interface Needs {
  /** The login must have been raised to this assurance level. */
  level?: 3;
}

interface Service extends Needs {
  answer: (arrival: never) => unknown;
}
export const services = new Map<string, Service>();

/** Answers an operation. What is wrong with a request is thrown: `throw refuse(409, 9, 'Already ordered')`. */
export function on<Name extends OperationName>(
  name: Name,
  answer: (arrival: Arrival<Name>) => AnswerOf<Name> | Promise<AnswerOf<Name>>,
  needs: Needs = {},
) {
  if (services.has(name)) throw new Error(`${name} is answered elsewhere already`);
  services.set(name, { answer, ...needs });
}
