import { type ValueOf, valueSet } from '../valueSet';

export const InternalRevokeConsentRequestDtoRevokeReason = valueSet('OFFER_TERMINATION', 'MISSING_PAYMENT');
export type InternalRevokeConsentRequestDtoRevokeReason = ValueOf<typeof InternalRevokeConsentRequestDtoRevokeReason>;
export const LoanCreditType = valueSet('NEDBETALINGSLAAN', 'KREDITTKORT', 'FAKTURERINGSKORT');
export type LoanCreditType = ValueOf<typeof LoanCreditType>;
