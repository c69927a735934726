import type { PersonData } from '../people/PersonData';
import type { Samples } from './Samples';

const documents = ({ mobileInvoices: { invoices, creditMemos, vippsReceipts } }: PersonData) =>
  [...invoices, ...creditMemos, ...vippsReceipts].map(({ invoiceId }) => ({ params: { invoiceId } }));
const postponable = ({ mobileInvoices }: PersonData) =>
  mobileInvoices.invoices
    .filter(({ canBeDeferred }) => canBeDeferred)
    .map(({ invoiceId }) => ({ params: { invoiceId } }));

const fixedInvoices = (customer: PersonData) =>
  customer.fixedInvoices.map(({ invoiceId }) => ({ params: { invoiceId: String(invoiceId) } }));
const postponableFixed = ({ fixedInvoices }: PersonData) =>
  fixedInvoices
    .filter(({ deferrable }) => deferrable === 'MAYBE')
    .map(({ invoiceId }) => ({ params: { invoiceId: String(invoiceId) } }));

const deductions = ({ lines, deductions }: PersonData) =>
  lines.flatMap(({ subscription: { msisdn, subscriptionId } }) =>
    (deductions[msisdn] ?? []).map(({ id, costs }) => ({
      params: { subscriptionId: String(subscriptionId), deductionId: String(id) },
      levels: Object.keys(costs),
    })),
  );

const self = ({ profile }: PersonData) => ({ belmoId: String(profile.customerIds.belmoId) });

/** Invoices, payments, what employers take from the salary and what employees pay themselves. */
export const moneySamples: Samples = {
  getInvoiceAsPdf: documents,
  getInvoiceAsWebview: documents,
  getInvoiceDeferralInformationByBelmoId: postponable,
  deferInvoiceByBelmoId: postponable,
  getInvoice: fixedInvoices,
  getInvoicePdf: (customer) =>
    fixedInvoices({
      ...customer,
      fixedInvoices: customer.fixedInvoices.filter(({ pdfAvailable }) => pdfAvailable),
    }),
  getDeferral: postponableFixed,
  deferInvoice: postponableFixed,

  startPayment: ({ mobileInvoices }) =>
    mobileInvoices.invoices
      .filter(({ status }) => status === 'OPEN' || status === 'PARTIALLY_PAID')
      .map(({ invoiceId, kid = '', remainingAmount }) => ({
        body: {
          kid,
          amount: `NOK ${remainingAmount.toFixed(2)}`,
          paymentDescription: 'Mobilabonnement',
          successRedirect: `dozezizuvar://invoice/${invoiceId}/details?paymentSuccess=true`,
          cancelRedirect: `dozezizuvar://invoice/${invoiceId}/details?paymentSuccess=false`,
        },
      })),
  getPaymentByKid: ({ mobileInvoices }) =>
    mobileInvoices.invoices.map(({ kid = '' }) => ({ params: { kid } })),
  createNewOrder: ({ prepaidAccounts }) =>
    prepaidAccounts.map(({ msisdn }) => ({
      body: {
        type: 'PREPAID_TOPUP',
        msisdn,
        amount: 200,
        fallback: 'dozezizuvar://vipps-receiver?orderId={orderId}&price=200',
      },
    })),
  getOrderStatus: () => [{ params: { orderId: 'unknown' } }],
  // Nobody has an order from the start.
  deleteOrder: () => [],

  getDeductionHistory: ({ lines }) =>
    lines
      .filter(({ subscription }) => subscription.hasInvoiceControl)
      .map(({ subscription }) => ({ params: { subscriptionId: String(subscription.subscriptionId) } })),
  getDeductionDetail: deductions,
  getProfileForDeduction: deductions,
  getUsersInvoiceDetails: (customer) =>
    deductions(customer).flatMap(({ params, levels }) =>
      levels.map((levelId) => ({ params: { ...params, levelId } })),
    ),
  getUserPreferences: (customer) => [{ params: self(customer) }],
  updateUserPreferences: (customer) => [{ params: self(customer), body: { notifyOnDeduction: 'ALWAYS' } }],

  getAgreement: ({ employeePayments }) =>
    employeePayments.map(({ msisdn, productOfferId }) => ({
      query: { msisdn, productOfferId: String(productOfferId) },
    })),
  cancelAgreement: ({ employeePayments }) =>
    employeePayments.map(({ msisdn, productOfferId }) => ({
      query: { msisdn, productOfferId: String(productOfferId) },
    })),
  createAgreement: ({ lines }) =>
    lines
      .filter(({ subscription }) => subscription.isCorporate)
      .map(({ subscription: { msisdn } }) => ({
        body: {
          msisdn,
          productOfferId: 79102,
          detailsUrl: `dozezizuvar://subscription-summary/${msisdn}`,
          redirectUrl: `dozezizuvar://vipps-receiver-employee-payment?msisdn=${msisdn}&price=99`,
          isVippsApp: true,
        },
      })),
};
