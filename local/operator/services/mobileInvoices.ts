import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { local } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { drawInvoice } from './invoicePdf';
import { cannotPostpone, postponement } from './postponement';

const isWanted =
  (id: string) =>
  ({ invoiceId }: { invoiceId: string }) =>
    invoiceId === id;

function findInvoice({ mobileInvoices: { invoices } }: PersonData, id: string) {
  const invoice = invoices.find(isWanted(id));
  if (!invoice) throw notFound(`The invoice ${id}`);
  return invoice;
}

function findDocument({ mobileInvoices }: PersonData, id: string) {
  const { invoices, creditMemos, vippsReceipts } = mobileInvoices;
  const found = [...invoices, ...creditMemos, ...vippsReceipts].find(isWanted(id));
  if (!found) throw notFound(`The invoice ${id}`);
  return found;
}

function findPostponable(customer: PersonData, id: string) {
  const invoice = findInvoice(customer, id);
  if (!invoice.canBeDeferred) throw cannotPostpone();
  return invoice;
}

on('getAllTransactionsForACustomer', ({ customer }) => customer.mobileInvoices);

on('getInvoiceAsPdf', ({ customer, params, language }) =>
  drawInvoice(customer, findDocument(customer, params.invoiceId), language),
);
on('getInvoiceAsWebview', ({ customer, params }) => ({
  url: local(`/web/faktura/${findDocument(customer, params.invoiceId).invoiceId}`),
}));

on('getInvoiceDeferralInformationByBelmoId', ({ customer, params }) =>
  postponement(findPostponable(customer, params.invoiceId)),
);
on('deferInvoiceByBelmoId', ({ customer, params }) => {
  const invoice = findPostponable(customer, params.invoiceId);
  const { adminFee, newDueDate } = postponement(invoice);
  invoice.newDueDate = newDueDate;
  invoice.originalAmount += adminFee;
  invoice.remainingAmount += adminFee;
  invoice.canBeDeferred = false;
});
