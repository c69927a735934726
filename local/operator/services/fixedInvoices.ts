import { on } from '../api/on';
import { notFound } from '../api/refuse';
import type { PersonData } from '../people/PersonData';
import { drawInvoice } from './invoicePdf';
import { cannotPostpone, postponement } from './postponement';

function findInvoice({ fixedInvoices }: PersonData, id: string) {
  const invoice = fixedInvoices.find(({ invoiceId }) => String(invoiceId) === id);
  if (!invoice) throw notFound(`The invoice ${id}`);
  return invoice;
}

function findPostponable(customer: PersonData, id: string) {
  const invoice = findInvoice(customer, id);
  if (invoice.deferrable !== 'MAYBE') throw cannotPostpone();
  return invoice;
}

on('getTransactions', ({ customer: { fixedInvoices }, query: { transactionTypes } }) =>
  fixedInvoices.filter(
    ({ transactionType }) => !transactionTypes || transactionTypes.split(',').includes(transactionType),
  ),
);
on('getInvoice', ({ customer, params }) => findInvoice(customer, params.invoiceId));

on('getInvoicePdf', ({ customer, params, language }) => {
  const invoice = findInvoice(customer, params.invoiceId);
  if (!invoice.pdfAvailable) throw notFound('The document');
  return drawInvoice(customer, invoice, language);
});

on('getDeferral', ({ customer, params }) => postponement(findPostponable(customer, params.invoiceId)));
on('deferInvoice', ({ customer, params }) => {
  const invoice = findPostponable(customer, params.invoiceId);
  const { adminFee, newDueDate } = postponement(invoice);
  invoice.status = 'POSTPONED';
  invoice.newDueDate = newDueDate;
  invoice.originalAmount += adminFee;
  invoice.remainingAmount += adminFee;
  invoice.deferrable = 'NO';
});
