import type { QueryClient } from '@tanstack/react-query';
import { getGetContactDetailsWithBelmoIdFromHeaderQueryKey } from '@/api-client';
import type { ContactDetails } from '@/api-client/services/customers/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';

/** Optimistic update of the contact details. */
export const updateContactDetailsOptimistically = (
  client: QueryClient,
  change: Partial<ContactDetails>,
): void =>
  updateOptimistically(client, getGetContactDetailsWithBelmoIdFromHeaderQueryKey(), (known) => ({
    ...known,
    ...change,
  }));
