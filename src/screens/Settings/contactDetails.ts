import { getGetContactDetailsWithBelmoIdFromHeaderQueryKey } from '@/api-client';

export type ContactChannel = 'email' | 'sms';

/** The one record of the customer's contact details that these screens share. */
export const contactDetailsKey = getGetContactDetailsWithBelmoIdFromHeaderQueryKey();
