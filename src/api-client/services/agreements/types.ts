import type { TextEntry } from '../../shared-types';
import type { IdSecurityAgreementStatus, InsuranceProductStatus } from '../../value-sets';

/** Agreements on security products that belong to the customer, not to a subscription. */
export type Agreements = {
  inventory: {
    idSecurityProduct?: IdSecurityAgreement;
    idTheftInsurance?: IdTheftInsurance;
  };
};

export type IdSecurityAgreement = {
  productId: number;
  name?: string;
  texts?: TextEntry[];
  status: IdSecurityAgreementStatus;
};

export type IdTheftInsurance = {
  id: number;
  name?: string;
  texts?: TextEntry[];
  status: InsuranceProductStatus;
};
