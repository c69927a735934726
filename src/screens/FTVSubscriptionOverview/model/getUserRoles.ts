import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { Person, Role } from '@/api-client/shared-types';
import { groupArray, withoutTheUndefined } from '@/core/arrays';
import { getCustomerDisplayName } from '@/core/format/names';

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
  Object.values(groupArray(rows, ({ id }) => id)).flatMap(([first, ...others]) =>
    first ? { ...first, userRoles: [first, ...others].flatMap(({ userRoles }) => userRoles) } : [],
  );

interface SubscriptionPeople {
  roles?: Role[];
  customer?: CustomerRecord;
  user?: Person;
  payer?: Person;
  owner?: Person;
}

/** Everybody with a role, each once. `roles` are those of the logged-in customer. */
export function getUserRoles({ roles, customer, user, payer, owner }: SubscriptionPeople): IdentityRow[] {
  const self = customer &&
    roles && {
      id: customer.userId,
      fullName: getCustomerDisplayName(customer),
      isBusiness: customer.isOrganization === true,
      userRoles: roles,
    };
  // The service names no payer where the owner pays.
  const hasOtherPayer = !!payer || !!roles?.includes('PAYER');
  return mergeIdentityRows(
    withoutTheUndefined([
      self,
      toRow(user, ['USER']),
      toRow(owner, hasOtherPayer ? ['OWNER'] : ['OWNER', 'PAYER']),
      toRow(payer, ['PAYER']),
    ]),
  );
}
