import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { Address } from '@/api-client/shared-types';

/** Street, number with or without a letter, and place: "Myrtunveien 12 B, 9993 Solvåg". No post code above 9991 is in use. */
export function makeAddress(line: string): Address {
  const [, streetName, streetNumber, entranceCode, postalCode, postalPlace] =
    /^(.+) (\d+) ?([A-Z])?, (\d{4}) (.+)$/.exec(line) ?? [];
  if (!postalPlace) throw new Error(`not an address: "${line}"`);
  return { streetName, streetNumber, ...(entranceCode && { entranceCode }), postalCode, postalPlace };
}

interface CustomerFacts {
  belmoid: string;
  /** The last one is the family name. */
  name: string;
  birthDate: Date;
  address: string;
}

/** A person of the customer register; all their ids follow from the one given. */
export function makeCustomer({ belmoid, name, birthDate, address }: CustomerFacts): CustomerRecord {
  const names = name.split(' ');
  const middleName = names.slice(1, -1).join(' ');
  const userId = `u${belmoid}`;
  return {
    userId,
    customerIds: { belmoId: belmoid, masterId: Number(belmoid) + 10_000_000, userId },
    firstName: names[0],
    ...(middleName && { middleName }),
    lastName: names.at(-1),
    birthDate,
    isOrganization: false,
    address: makeAddress(address),
    postalAddress: makeAddress(address),
  };
}

export function makeCompany({ belmoid, name, address }: Omit<CustomerFacts, 'birthDate'>): CustomerRecord {
  const userId = `u${belmoid}`;
  return {
    userId,
    customerIds: { belmoId: belmoid, masterId: Number(belmoid) + 10_000_000, userId },
    isOrganization: true,
    organization: true,
    organizationName: name,
    address: makeAddress(address),
    postalAddress: makeAddress(address),
  };
}
