/** @jest-environment node */

import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { Role } from '@/api-client/shared-types';
import { getUserRoles } from './getUserRoles';

const self = { userId: 'me', firstName: 'Mia' } as CustomerRecord;
const ola = { firstName: 'Ola', identification: { id: 'ola' } };
const company = { organization: {}, organizationName: 'Fjell AS' };
test.each<[string, Parameters<typeof getUserRoles>[0], [string, Role[]][]]>([
  [
    'the customer alone',
    { roles: ['USER', 'PAYER', 'OWNER'], customer: self },
    [['Mia', ['USER', 'PAYER', 'OWNER']]],
  ],
  [
    'the customer alone, who has taken over from others',
    { roles: ['USER', 'PAYER', 'OWNER'], customer: self, user: ola, payer: company, owner: ola },
    [['Mia', ['USER', 'PAYER', 'OWNER']]],
  ],
  [
    'one person in two roles, another who pays',
    { roles: [], user: ola, payer: company, owner: ola },
    [
      ['Ola', ['USER', 'OWNER']],
      ['Fjell AS', ['PAYER']],
    ],
  ],
  [
    'an owner pays when nobody else does',
    { roles: ['USER'], customer: self, owner: ola, payerRead: { isSuccess: true, error: null } },
    [
      ['Mia', ['USER']],
      ['Ola', ['OWNER', 'PAYER']],
    ],
  ],
  [
    'an owner who pays since another has stopped',
    {
      roles: ['USER'],
      customer: self,
      owner: ola,
      payer: company,
      payerRead: { isSuccess: false, error: Object.assign(new Error(), { httpStatus: '404' }) },
    },
    [
      ['Mia', ['USER']],
      ['Ola', ['OWNER', 'PAYER']],
    ],
  ],
  [
    'an owner whose bills the customer pays',
    { roles: ['PAYER'], customer: self, owner: ola, payerRead: { isSuccess: true, error: null } },
    [
      ['Mia', ['PAYER']],
      ['Ola', ['OWNER']],
    ],
  ],
])('people: %s', (_, people, expected) => {
  expect(getUserRoles(people).map(({ fullName, userRoles }) => [fullName, userRoles])).toEqual(expected);
});
