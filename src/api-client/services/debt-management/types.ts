import type { LoanCreditType } from '../../value-sets';

/** Whether the customer lets us read their registered debt. */
export type DebtConsent = { active?: boolean; expiresAt?: Date };

export type DebtInformation = { loans?: Loan[] };

export type Loan = {
  creditorName: string;
  /** In hundredths of a krone. A repayment loan may have none. */
  creditLimit?: number;
  creditType: LoanCreditType;
};

/** New credit, or a raised limit, was registered in the customer's name. */
export type DebtAlerts = { hasAlerts?: boolean };
