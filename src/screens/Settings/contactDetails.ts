import { getGetContactDetailsWithBelmoIdFromHeaderQueryKey } from '@/api-client';

export type ContactChannel = 'email' | 'sms';

/** The one record of the customer's contact details that these screens share. */
export const contactDetailsKey = getGetContactDetailsWithBelmoIdFromHeaderQueryKey();

/** Writes about a code fail while offline. Kept for later they would send one that nobody waits for any more. */
export const nowOrNever = { networkMode: 'always' } as const;
