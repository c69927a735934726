import { type ValueOf, valueSet } from '../valueSet';

export const AgreementStatus = valueSet('PENDING', 'STOPPED', 'ACTIVE', 'EXPIRED', 'REJECTED');
export type AgreementStatus = ValueOf<typeof AgreementStatus>;
