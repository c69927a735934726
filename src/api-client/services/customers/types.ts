import type { Customer } from '../../shared-types';
import type {
  RestContactdetailsBodySubscribingToCustomerDataExtradition,
  RestContactdetailsBodySubscribingToDirectMarketing,
  RestContactdetailsBodySubscribingToEmailNewsLetter,
  RestContactdetailsBodySubscribingToSmsNewsLetter,
  RestContactdetailsBodySubscribingToTelemarketing,
} from '../../value-sets';

/** A customer with the ids that other registers know them by. */
export type CustomerRecord = Customer & {
  customerIds: { masterId: number; belmoId: string; userId?: string };
};

export type CustomerSearch = {
  firstName: string;
  lastName: string;
  /** DD.MM.YYYY */
  birthDate: string;
  postalCode: string;
};
/** An empty text when nobody matches. */
export type CustomerSearchResult = CustomerRecord | '';

export type ContactDetails = {
  emailAddress?: string;
  phoneNumber?: string;
  subscribingToSmsNewsLetter?: boolean;
  subscribingToEmailNewsLetter?: boolean;
};

/** Only what is given changes. */
export type ContactDetailsChange = {
  subscribingToSmsNewsLetter?: RestContactdetailsBodySubscribingToSmsNewsLetter;
  subscribingToEmailNewsLetter?: RestContactdetailsBodySubscribingToEmailNewsLetter;
  subscribingToTelemarketing?: RestContactdetailsBodySubscribingToTelemarketing;
  subscribingToDirectMarketing?: RestContactdetailsBodySubscribingToDirectMarketing;
  subscribingToCustomerDataExtradition?: RestContactdetailsBodySubscribingToCustomerDataExtradition;
};

export type NewEmailAddress = { emailAddress: string };
/** With the country code and without a plus sign: "4799999999". */
export type NewPhoneNumber = { phoneNumber: string };
/** The six digits that were sent to the new address or number. */
export type VerificationCode = { code: string };
