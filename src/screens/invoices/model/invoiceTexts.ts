import { formatDate } from '@/core/dates';
import { getString, type TextKey } from '@/core/texts/getString';

type Title = () => string;
type KnownType = 'MOBILE' | 'FIXED_AND_INTERNET' | 'OTHER' | 'RADIO_SERVICE' | 'FTV' | 'ZUV';

const internetAndTv = () => getString('invoice_type_zuv');

export const invoiceTypeToTitles: Record<KnownType, Title> & { [type: string]: Title | undefined } = {
  MOBILE: () => getString('invoice_type_title_mobile'),
  FIXED_AND_INTERNET: () => getString('invoice_type_title_internet_fixed_line'),
  OTHER: () => getString('invoice_type_title_other'),
  RADIO_SERVICE: () => getString('invoice_type_title_radio_service'),
  // The fixed-invoice service uses either name.
  FTV: internetAndTv,
  ZUV: internetAndTv,
};

/** Unknown types are called "Other". */
export const invoiceTypeTitle = (invoiceType = 'OTHER'): string =>
  (invoiceTypeToTitles[invoiceType] ?? invoiceTypeToTitles.OTHER)();

const statusTexts = new Map<string | undefined, TextKey>([
  ['DEBT_COLLECTION_OPEN', 'invoice_sent_to_debt_collection'],
  ['DEBT_COLLECTION_CLOSED', 'invoice_sent_to_debt_collection'],
  ['CLOSED', 'generic_paid'],
  ['PARTIALLY_PAID', 'generic_partly_paid'],
  ['OPEN', 'generic_unpaid'],
  ['IN_PROGRESS', 'invoice_status_payment_in_progress'],
  ['STARTED', 'invoice_status_started'],
  ['POSTPONED', 'invoice_status_postponed'],
]);

/** The status of an invoice or of a payment. */
export function invoiceStatusToText(status: string | undefined, paidDate?: Date): string {
  if (status === 'CLOSED' && paidDate)
    return getString('invoice_paid_date__format', { paidDate: formatDate(paidDate) });
  return getString(statusTexts.get(status) ?? 'generic_unknown');
}
