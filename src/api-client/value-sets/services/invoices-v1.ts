import { type ValueOf, valueSet } from '../valueSet';

export const InvoiceInvoiceType = valueSet('MOBILE', 'FIXED_AND_INTERNET', 'RADIO_SERVICE');
export type InvoiceInvoiceType = ValueOf<typeof InvoiceInvoiceType>;
export const InvoiceStatus = valueSet('OPEN', 'CLOSED', 'PARTIALLY_PAID', 'DEBT_COLLECTION_OPEN', 'DEBT_COLLECTION_CLOSED', 'UNKNOWN');
export type InvoiceStatus = ValueOf<typeof InvoiceStatus>;
export const CreditMemoStatus = valueSet('OPEN', 'CLOSED', 'PARTIALLY_PAID', 'DEBT_COLLECTION_OPEN', 'DEBT_COLLECTION_CLOSED', 'UNKNOWN');
export type CreditMemoStatus = ValueOf<typeof CreditMemoStatus>;
export const GetAllInvoicesByBelmoIdTypes = valueSet('MOBILE', 'FIXED_AND_INTERNET');
export type GetAllInvoicesByBelmoIdTypes = ValueOf<typeof GetAllInvoicesByBelmoIdTypes>;
export const GetInvoiceAsPdfTextLanguage = valueSet('NO', 'EN');
export type GetInvoiceAsPdfTextLanguage = ValueOf<typeof GetInvoiceAsPdfTextLanguage>;
export const GetInvoiceAsWebviewTextLanguage = valueSet('NO', 'EN');
export type GetInvoiceAsWebviewTextLanguage = ValueOf<typeof GetInvoiceAsWebviewTextLanguage>;
