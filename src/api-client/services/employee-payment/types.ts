import type { AgreementStatus } from '../../value-sets';

/** An employee's own payment for an extra on a subscription that the employer pays. */
export type EmployeePaymentAgreement = {
  status: AgreementStatus;
  productOfferId: number;
  productOfferName: string;
  vippsAgreementId: string;
};

export type EmployeePaymentKey = {
  /** Digits only, without "tel:". */
  msisdn: string;
  productOfferId: number;
};

export type NewEmployeePayment = EmployeePaymentKey & {
  /** Where the payment app links to for the agreement's details. */
  detailsUrl: string;
  /** Where the payment app returns to. */
  redirectUrl: string;
  isVippsApp: boolean;
};

/** The link that opens the payment app. */
export type EmployeePaymentStart = { vippsUrl: string };
