import type { QueryClient } from '@tanstack/react-query';
import { getGetContactDetailsWithBelmoIdFromHeaderQueryKey } from '@/api-client/index';
import type { ContactDetails } from '@/api-client/services/customers/types';
import { holdChange } from '@/screens/shared/holdChange';

/** Shows changed contact details before the service does. */
export const holdContactDetails = (client: QueryClient, change: Partial<ContactDetails>): void =>
  holdChange(client, getGetContactDetailsWithBelmoIdFromHeaderQueryKey(), (known) => ({
    ...known,
    ...change,
  }));
