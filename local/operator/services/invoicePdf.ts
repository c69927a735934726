import type { PersonData } from '../people/PersonData';
import { drawPdf } from './drawPdf';

interface InvoiceFacts {
  invoiceId: string | number;
  invoiceDate: Date;
  dueDate?: Date;
  kid?: string;
  originalAmount?: number;
  amount?: number;
}

const words = {
  NO: {
    invoice: 'Faktura',
    number: 'Fakturanummer',
    name: 'Navn',
    date: 'Fakturadato',
    due: 'Forfallsdato',
    amount: 'Beløp',
  },
  EN: {
    invoice: 'Invoice',
    number: 'Invoice number',
    name: 'Name',
    date: 'Invoice date',
    due: 'Due date',
    amount: 'Amount',
  },
};

export function drawInvoice({ profile }: PersonData, invoice: InvoiceFacts, language: 'NO' | 'EN'): Blob {
  const { invoiceId, invoiceDate, dueDate, kid, originalAmount, amount = originalAmount ?? 0 } = invoice;
  const word = words[language];
  const write = (date: Date) => new Intl.DateTimeFormat('nb-NO').format(date);
  return drawPdf(`Veltrum - ${word.invoice}`, [
    [word.name, [profile.firstName, profile.middleName, profile.lastName].filter(Boolean).join(' ')],
    [word.number, String(invoiceId)],
    [word.date, write(invoiceDate)],
    ...(dueDate ? [[word.due, write(dueDate)] as const] : []),
    ...(kid ? [['KID', kid] as const] : []),
    [word.amount, `${amount.toFixed(2).replace('.', ',')} kr`],
  ]);
}
