import type {
  UserPreferencesRequestNotifyOnDeduction,
  UserPreferencesResponseNotifyOnDeduction,
} from '../../value-sets';

// An employer pays the mobile invoice and may deduct the employee's share, level by level, from the salary.

/** One month of a subscription. */
export type DeductionSummary = {
  deductionRunId: number;
  /** A date in the month. */
  invoiceMonth: Date;
  totalDeductionAmount: number;
};

export type DeductionDetail = {
  invoiceMonth?: Date;
  totalDeductionAmount?: number;
  deductionDetails?: DeductionLevelAmount[];
};
export type DeductionLevelAmount = { levelId: number; levelName?: string; deductionAmount: number };

export type DeductionLevelDetails = {
  levelName?: string;
  invoiceLines?: InvoiceLine[];
  invoiceAmount?: number;
  businessPaysAmount?: number;
  /** What the employee pays. */
  deductionAmount: number;
};
export type InvoiceLine = { invoiceText: string; invoiceAmount: number };

export type DeductionProfile = { name: string; deductionRules?: DeductionRule[] };
export type DeductionRule = {
  levelId: number;
  levelName?: string;
  /** What the employer pays of the level: all of it when missing, nothing when 0. */
  value?: number;
  /** What the employer always pays. */
  contentExceptions?: { contentItem: string }[];
  /** ISO codes of three letters. */
  countryExceptions?: string[];
};

/** Missing until the user has chosen; then no messages are sent. */
export type UserPreferencesResponse = { notifyOnDeduction?: UserPreferencesResponseNotifyOnDeduction };
export type UserPreferencesRequest = { notifyOnDeduction: UserPreferencesRequestNotifyOnDeduction };
