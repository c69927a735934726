import { addDays } from 'date-fns';
import type { PrepaidCallCircleValidationErrorError } from '@/api-client/value-sets';
import { on } from '../api/on';
import { refuse } from '../api/refuse';
import type { PersonData } from '../people/PersonData';
import { checkOwner, findLine, numberOf } from './findLine';

interface Change {
  addNumbers: { msisdn: string }[];
  removeNumbers: { msisdn: string }[];
}

function findCircle(customer: PersonData, endUserId: string) {
  const line = findLine(customer, endUserId);
  checkOwner(line);
  const circle = line.subscription.prepaidCallCircle;
  if (!circle) throw refuse(404, 404, 'The subscription has no call circle');
  return circle;
}

/** Numbers that begin with 9 are taken to be another operator's, and those that end in 7 to have just left a circle. */
function findError(
  customer: PersonData,
  endUserId: string,
  change: Change,
): PrepaidCallCircleValidationErrorError | undefined {
  const { numbers = [], sizeOfCallCircle } = findCircle(customer, endUserId);
  const has = (text: string) => numbers.some(({ msisdn }) => msisdn === numberOf(text));
  for (const { msisdn } of change.removeNumbers) {
    if (!has(msisdn)) return 'DOES_NOT_EXISTS_IN_CIRCLE';
    if (numbers.some((entry) => entry.locked && entry.msisdn === numberOf(msisdn))) return 'IN_QUARANTINE';
  }
  for (const { msisdn } of change.addNumbers) {
    if (has(msisdn)) return 'EXISTS_IN_CIRCLE';
    if (numberOf(msisdn).startsWith('479')) return 'NOT_VELTRUM_NUMBER';
    if (msisdn.endsWith('7')) return 'IN_QUARANTINE';
  }
  const count = numbers.length + change.addNumbers.length - change.removeNumbers.length;
  return count > sizeOfCallCircle ? 'NO_AVAILABLE_SLOT' : undefined;
}

on('createAValidationOfOrder', ({ customer, params, body }) => {
  const error = findError(customer, params.endUserId, body);
  return error ? { errors: [{ error }] } : {};
});

on('postChangeToCallCircle', ({ customer, params, body }) => {
  const error = findError(customer, params.endUserId, body);
  if (error) throw refuse(409, 409, error);
  const circle = findCircle(customer, params.endUserId);
  const removed = body.removeNumbers.map(({ msisdn }) => numberOf(msisdn));
  const added = body.addNumbers.map(({ msisdn }) => ({
    msisdn: numberOf(msisdn),
    locked: true,
    unlocksAt: addDays(new Date(), 30),
  }));
  const { numbers = [] } = circle;
  circle.numbers = [...numbers.filter(({ msisdn }) => !removed.includes(msisdn)), ...added];
});
