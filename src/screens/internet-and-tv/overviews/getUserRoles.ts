import type { UseQueryResult } from '@tanstack/react-query';
import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { Person, Role } from '@/api-client/shared-types';
import { groupArray, withoutTheUndefined } from '@/core/arrays';
import { getCustomerDisplayName } from '@/core/format/names';
import { isNotFound } from '@/screens/shared/reading/failureOf';

/** A person and their roles in the subscription. */
export interface IdentityRow {
  id: string;
  fullName: string;
  isBusiness: boolean;
  userRoles: Role[];
}

function toRow(person: Person | undefined, userRoles: Role[]): IdentityRow | undefined {
  if (!person) return undefined;
  const fullName = getCustomerDisplayName(person);
  return {
    id: person.identification?.id || fullName,
    fullName,
    isBusiness: !!person.organization,
    userRoles,
  };
}

const mergeIdentityRows = (rows: readonly IdentityRow[]): IdentityRow[] =>
  Object.values(groupArray(rows, ({ id }) => id)).map((ofPerson) => ({
    ...(ofPerson[0] as IdentityRow),
    userRoles: ofPerson.flatMap(({ userRoles }) => userRoles),
  }));

interface SubscriptionPeople {
  roles?: Role[];
  customer?: CustomerRecord;
  user?: Person;
  payer?: Person;
  payerRead?: Pick<UseQueryResult, 'isSuccess' | 'error'>;
  owner?: Person;
}

/** Everybody with a role, each once. `roles` are those of the logged-in customer. */
export function getUserRoles(people: SubscriptionPeople): IdentityRow[] {
  const { roles, customer, payerRead } = people;
  // What was read before the customer took over a role is still in the cache.
  const unlessSelf = (role: Role, person: Person | undefined) => (roles?.includes(role) ? undefined : person);
  const user = unlessSelf('USER', people.user);
  const isPayerGone = isNotFound(payerRead?.error);
  const payer = isPayerGone ? undefined : unlessSelf('PAYER', people.payer);
  const owner = unlessSelf('OWNER', people.owner);
  const self = customer &&
    roles && {
      id: customer.userId,
      fullName: getCustomerDisplayName(customer),
      isBusiness: customer.isOrganization === true,
      userRoles: roles,
    };
  const hasOtherPayer = !!payer || !!roles?.includes('PAYER');
  // The service names no payer where the owner pays. Until it has answered, nobody knows.
  const ownerPays = !hasOtherPayer && (payerRead?.isSuccess || isPayerGone);
  return mergeIdentityRows(
    withoutTheUndefined([
      self,
      toRow(user, ['USER']),
      toRow(owner, ownerPays ? ['OWNER', 'PAYER'] : ['OWNER']),
      toRow(payer, ['PAYER']),
    ]),
  );
}
