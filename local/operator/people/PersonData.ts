import type { Agreements } from '@/api-client/services/agreements/types';
import type { PushSubscription } from '@/api-client/services/app-push-subscription/types';
import type { ContactsLookupStatus, ContactsSyncStatus } from '@/api-client/services/contacts/types';
import type { CustomerSetting } from '@/api-client/services/customer-settings/types';
import type { ContactDetails, CustomerRecord } from '@/api-client/services/customers/types';
import type { DebtConsent, Loan } from '@/api-client/services/debt-management/types';
import type { EmployeePaymentAgreement } from '@/api-client/services/employee-payment/types';
import type { FixedOrderSummary } from '@/api-client/services/fixed-order-search/types';
import type { DeviceAgreement } from '@/api-client/services/hardware-subscriptions/types';
import type { PendingOrder } from '@/api-client/services/mobile-self-service/types';
import type { OstrikInfo } from '@/api-client/services/ostrik-subscription/types';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import type { TuvraSubscription } from '@/api-client/services/tv-content/types';
import type { VpnDevice } from '@/api-client/services/vpn/types';
import type { CloudStorageInfo } from '@/api-client/services/ysmer/types';
import type { UserPreferencesRequestNotifyOnDeduction } from '@/api-client/value-sets';
import type { Event } from '../api/later';
import type { Payment } from '../payments';
import type { InvoicePayment } from '../services/invoicePayments';
import type { Monitoring } from '../services/leakMonitoring';
import type { PaymentOrder } from '../services/paymentOrders';
import type { PrepaidAccount } from '../services/prepaidAccount';
import type { HeldBundle } from '../services/streaming';
import type { ConsumerLine, FixedLine } from './build/fixed';
import type { FixedBill, MobileBills } from './build/invoice';
import type { Deduction } from './build/invoiceControl';
import type { Line } from './build/line';

/**
 * All that the operator keeps about one person; services read and write it in place. It is stored as it is,
 * so it holds no functions.
 */
export interface PersonData extends Areas {
  profile: CustomerRecord;
  contactDetails: ContactDetails;
}

/** Each area belongs to one or two services. A person's file sets only the areas that aren't empty. */
export interface Areas {
  /** Mobile subscriptions with their SIM cards. */
  lines: Line[];
  /** Customers that this person may look up. */
  acquaintances: CustomerRecord[];
  settings: CustomerSetting[];
  agreements: Agreements['inventory'];
  pushSubscriptions: PushSubscription[];
  contactsApp: ContactsLookupStatus & ContactsSyncStatus;
  debt: { consent: DebtConsent; loans: Loan[]; hasAlerts: boolean };
  /** An agreement that was just made takes its status from the payment. */
  employeePayments: (EmployeePaymentAgreement & { msisdn: string; paymentId?: string })[];
  prepaidAccounts: PrepaidAccount[];
  /** New numbers and numbers that move here. */
  mobileOrders: PendingOrder[];
  /** Security packages and insurances. */
  securityProducts: SecuritySubscription[];
  vpnDevices: Record<'consumer' | 'business', VpnDevice[]>;
  quiz: { streak: number; passed: string[] };
  cloudStorage: CloudStorageInfo;
  streamingBundles: HeldBundle[];
  tvSubscriptions: TuvraSubscription[];
  /** What the employer provides, by number. */
  workEquipment: OstrikInfo[];
  /** Internet and TV at home. */
  fixedLines: FixedLine[];
  consumerLines: ConsumerLine[];
  fixedOrders: FixedOrderSummary[];
  mobileInvoices: MobileBills;
  /** For internet and TV. */
  fixedInvoices: FixedBill[];
  invoicePayments: InvoicePayment[];
  paymentOrders: PaymentOrder[];
  /** What the employer takes from the salary, by number; the newest month first. */
  deductions: Record<string, Deduction[]>;
  deductionNotice?: UserPreferencesRequestNotifyOnDeduction;
  /** Devices that are paid in instalments. */
  downPayments: DeviceAgreement[];
  /** Watch for leaked data. */
  monitoring: Monitoring;
  /** Numbers that get messages about security. */
  messagedNumbers: string[];
  /** What was or is to be paid on a payment page. */
  payments: Payment[];
  /** Scheduled changes. */
  events: Event[];
}

export const emptyAreas = (): Areas => ({
  lines: [],
  acquaintances: [],
  settings: [],
  agreements: {},
  pushSubscriptions: [],
  contactsApp: { hasAccount: false },
  debt: { consent: { active: false }, loans: [], hasAlerts: false },
  employeePayments: [],
  prepaidAccounts: [],
  mobileOrders: [],
  securityProducts: [],
  vpnDevices: { consumer: [], business: [] },
  quiz: { streak: 0, passed: [] },
  cloudStorage: { userHasUnlimitedQuota: false, quotaGb: 0, userHealth: 'MISSING' },
  streamingBundles: [],
  tvSubscriptions: [],
  workEquipment: [],
  fixedLines: [],
  consumerLines: [],
  fixedOrders: [],
  mobileInvoices: { invoices: [], creditMemos: [], vippsReceipts: [] },
  fixedInvoices: [],
  invoicePayments: [],
  paymentOrders: [],
  deductions: {},
  downPayments: [],
  monitoring: { assets: [], breaches: [] },
  messagedNumbers: [],
  payments: [],
  events: [],
});
