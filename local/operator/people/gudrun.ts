import { makeCompany, makeCustomer } from './build/customer';
import { bornFor, inDays, inMonths } from './build/dates';
import { makeCreditMemo, makeFixedInvoice, makeMobileInvoice } from './build/invoice';
import { makeLine } from './build/line';
import { makeSecurityProduct } from './build/securityProduct';
import { introductionsSeen } from './build/settings';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

const name = 'Gudrun Steinhaugen';
const belmoid = '70000014';
const address = 'Kvernhusbakken 5, 9998 Elvebygda';

/** Services may send a day without a time. */
const dayOf = (date: Date) => date.toISOString().slice(0, 10) as unknown as Date;

export const gudrun: Person = {
  id: 'gudrun',
  belmoid,
  name,
  about:
    'Bills that are paid or settled in parts, a payment that got lost, and an employer who has taken nothing yet',
  makeData() {
    const self = makeCustomer({ belmoid, name, birthDate: bornFor(52), address });
    const employer = makeCompany({ belmoid: '70000015', name: 'Elvebygda Båtbyggeri AS', address });
    const partlyPaid = makeMobileInvoice('449900120', {
      amount: 1200,
      remainingAmount: 450,
      dueDate: inDays(3),
      status: 'PARTIALLY_PAID',
    });
    const stuck = makeMobileInvoice('449900085', { amount: 320, dueDate: inDays(-30), canBeDeferred: true });
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        emailAddress: 'gudrun@baatbyggeri.example',
        phoneNumber: '4744990120',
        subscribingToSmsNewsLetter: false,
        subscribingToEmailNewsLetter: false,
      },
      mobileInvoices: {
        invoices: [partlyPaid, stuck],
        creditMemos: [
          {
            ...makeCreditMemo('449900033', 600, inDays(-12)),
            status: 'PARTIALLY_PAID',
            remainingAmount: 200,
          },
        ],
        vippsReceipts: [],
      },
      securityProducts: [makeSecurityProduct(78558, 'S701001')],
      invoicePayments: [
        { kid: partlyPaid.kid ?? '', paymentId: 'earlier', startTime: inDays(-2), isBooked: true },
        { kid: stuck.kid ?? '', paymentId: 'stuck', startTime: inDays(-40), isBooked: false },
      ],
      payments: [{ id: 'stuck', title: '', amount: 320, paidLink: '', cancelledLink: '', outcome: 'paid' }],
      fixedInvoices: [
        makeFixedInvoice(55900310, { amount: 799, dueDate: dayOf(inDays(6)), pdfAvailable: false }),
        makeFixedInvoice(55900288, {
          amount: 250,
          remainingAmount: 0,
          dueDate: inMonths(-1),
          paidDate: inMonths(-1),
          transactionType: 'CREDIT_NOTE',
          status: 'CLOSED',
        }),
      ],
      deductions: { 4744990120: [] },
      lines: [
        makeLine({
          number: '4744990120',
          plan: 55702,
          self,
          owner: employer,
          payer: employer,
          prices: [],
          subscription: { hasInvoiceControl: true, invoiceControlVersion: 2 },
        }),
      ],
    };
  },
};
