import { isSameDay, parse } from 'date-fns';
import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { Person } from '@/api-client/shared-types';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { register } from '../catalogue/register';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { numberOf } from './findLine';

/** Everyone whom the customer may look up. */
export function knownCustomers({ profile, acquaintances, lines }: PersonData): CustomerRecord[] {
  return [
    profile,
    ...acquaintances,
    ...lines.flatMap(({ user, owner, payer }) => [user, owner, payer]),
    ...register,
  ];
}

export function findCustomer(customer: PersonData, userId: string): CustomerRecord {
  const found = knownCustomers(customer).find((known) => known.userId === userId);
  if (!found) throw notFound(`The customer ${userId}`);
  return found;
}

/** An owner, payer or user as subscriptions show them. */
export const toPerson = ({ userId, customerIds, ...customer }: CustomerRecord): Person => ({
  ...customer,
  identification: { id: customerIds.belmoId },
});

on('getLoggedInCustomer', ({ customer }) => customer.profile);
on('getCustomerByUserId', ({ customer, params }) => findCustomer(customer, params.userId));

on('getCustomerByNameAndBirthdateAndPostalCode', ({ customer, query }) => {
  const { firstName = '', lastName = '', birthDate = '', postalCode } = query;
  const birthday = parse(birthDate, 'dd.MM.yyyy', new Date());
  const isLike = (name: string | undefined, asked: string) =>
    name?.toLowerCase() === asked.trim().toLowerCase();
  const found = knownCustomers(customer).find(
    (known) =>
      isLike([known.firstName, known.middleName].filter(Boolean).join(' '), firstName) &&
      isLike(known.lastName, lastName) &&
      known.address?.postalCode === postalCode &&
      known.birthDate &&
      isSameDay(known.birthDate, birthday),
  );
  return found ?? '';
});

on('getContactDetailsWithBelmoIdFromHeader', ({ customer }) => customer.contactDetails);

on('updateContactDetailsWithBelmoFromHeader', ({ customer, body }) => {
  const { subscribingToSmsNewsLetter: sms, subscribingToEmailNewsLetter: email } = body;
  if (sms) customer.contactDetails.subscribingToSmsNewsLetter = sms === 'true';
  if (email) customer.contactDetails.subscribingToEmailNewsLetter = email === 'true';
});

export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
export function checkEmail(address: string) {
  if (!isEmail(address))
    throw refuse(400, 400004, both('E-postadressen er ugyldig', 'The e-mail address is invalid'));
}
function checkNumber(number: string) {
  if (!/^47[49]\d{7}$/.test(numberOf(number))) throw refuse(400, 400002, 'The number is invalid');
}
/** No message is sent, so every code is right but six zeros. */
function checkCode(code: string) {
  if (!/^\d{6}$/.test(code) || code === '000000')
    throw refuse(400, 400005, both('Koden er feil', 'The code is wrong'));
}

on('sendEmailVerificationCode', ({ body }) => checkEmail(body.emailAddress));
on('sendSmsVerificationCode', ({ body }) => checkNumber(body.phoneNumber));

on('validateEmailCodeAndUpdateEmailAddress', ({ customer, body }) => {
  checkEmail(body.emailAddress);
  checkCode(body.code);
  customer.contactDetails.emailAddress = body.emailAddress;
});

on('validateSmsCodeAndUpdatePhoneNumber', ({ customer, body }) => {
  checkNumber(body.phoneNumber);
  checkCode(body.code);
  customer.contactDetails.phoneNumber = body.phoneNumber;
});
