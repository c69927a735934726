import type { QueryClient } from '@tanstack/react-query';
import { getGetContactDetailsWithBelmoIdFromHeaderQueryKey } from '@/api-client';
import type { ContactDetails } from '@/api-client/services/customers/types';
import { holdChange } from '@/screens/shared/holdChange';

/** Optimistic update of the contact details. */
export const holdContactDetails = (client: QueryClient, change: Partial<ContactDetails>): void =>
  holdChange(client, getGetContactDetailsWithBelmoIdFromHeaderQueryKey(), (known) => ({
    ...known,
    ...change,
  }));
