import { randomUUID } from 'node:crypto';
import { readForm } from './api/readBody';
import type { Handler } from './handler';
import { both, page } from './page';
import { findPerson } from './people';
import { local, resolveTexts } from './people/build/text';
import type { PersonData } from './people/PersonData';
import { keepRecords, phoneOf, recordsOf } from './phones';

/** Something to pay on a page that stands in for the payment app and the card terminal. */
export interface Payment {
  id: string;
  title: string;
  /** In kroner. */
  amount: number;
  /** App links that lead back. */
  paidLink: string;
  cancelledLink: string;
  /** Names what `whenSettled` does once it is paid or cancelled. */
  purpose?: string;
  outcome?: 'paid' | 'cancelled';
  settledAt?: Date;
}

type NewPayment = Omit<Payment, 'id' | 'outcome' | 'settledAt'> & { id?: string };

const effects = new Map<string, (customer: PersonData, payment: Payment) => void>();

/** What follows when payments with this purpose are paid or cancelled. */
export const whenSettled = (purpose: string, effect: (customer: PersonData, payment: Payment) => void) =>
  void effects.set(purpose, effect);

/** Gives the payment and the address of its page. Services read later from `outcome` what became of it. */
export function askForPayment(customer: PersonData, facts: NewPayment) {
  const payment: Payment = { id: randomUUID(), ...facts };
  customer.payments.push(payment);
  return { payment, page: local(`/payment/${customer.profile.customerIds.belmoId}/${payment.id}`) };
}

export const findPayment = ({ payments }: PersonData, id: string | undefined) =>
  payments.find((payment) => payment.id === id);

/** A service's text in both languages. */
const inBoth = (text: string) => both(resolveTexts(text, 'NO', ''), resolveTexts(text, 'EN', ''));

const askPage = ({ title, amount }: Payment) =>
  page(
    `<h1>${inBoth(title)}</h1>
<p class="quiet">${amount.toLocaleString('nb-NO', { style: 'currency', currency: 'NOK' })}</p>
<form method="post">
  <button class="main" name="outcome" value="paid">${both('Betal', 'Pay')}</button>
  <button class="other" name="outcome" value="cancelled">${both('Avbryt', 'Cancel')}</button>
</form>`,
    { title: 'Veltrum' },
  );

/** The app is open in another tab and hears links from outside on a channel. */
const returnPage = (link: string) =>
  page(
    `<p>${both('Du kan lukke denne siden.', 'You can close this page.')}</p>
<script>
  const channel = new BroadcastChannel('phone');
  channel.postMessage({ type: 'link', url: ${JSON.stringify(link).replaceAll('<', '\\u003c')} });
  channel.close();
  window.close();
</script>`,
    { title: 'Veltrum' },
  );

export const paymentPages: Handler = async (request, response, { pathname }) => {
  const [root, belmoid, id, ...rest] = pathname.split('/').filter(Boolean);
  if (root !== 'payment' || rest.length) return false;
  const phone = phoneOf(request);
  const person = findPerson(belmoid);
  const customer = person && recordsOf(phone, person);
  const payment = customer && findPayment(customer, id);
  const headers = { 'Content-Type': 'text/html; charset=utf-8' };
  if (!payment) {
    const text = both('Betalingen finnes ikke.', 'There is no such payment.');
    response.writeHead(404, headers).end(page(`<p>${text}</p>`, { title: 'Veltrum' }));
    return true;
  }
  if (request.method === 'POST' && !payment.outcome) {
    const form = await readForm(request);
    payment.outcome = form.get('outcome') === 'paid' ? 'paid' : 'cancelled';
    payment.settledAt = new Date();
    if (payment.purpose) effects.get(payment.purpose)?.(customer, payment);
    keepRecords(phone, person, customer);
  }
  const { outcome, paidLink, cancelledLink } = payment;
  const body = outcome ? returnPage(outcome === 'paid' ? paidLink : cancelledLink) : askPage(payment);
  response.writeHead(200, headers).end(body);
  return true;
};
