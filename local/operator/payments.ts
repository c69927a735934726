import { randomUUID } from 'node:crypto';
import { readForm } from './api/readBody';
import type { Handler } from './handler';
import { bothInPage, page } from './page';
import { findPerson } from './people';
import { local, resolveTexts } from './people/build/text';
import type { PersonData } from './people/PersonData';
import { keepRecords, phoneOf, recordsOf } from './phones';

/** In the payment app the card may be declined, the time run out, or the product fail to be delivered. */
const outcomes = ['paid', 'cancelled', 'declined', 'expired', 'undelivered'] as const;
type Outcome = (typeof outcomes)[number];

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
  outcome?: Outcome;
  settledAt?: Date;
}

type NewPayment = Omit<Payment, 'id' | 'outcome' | 'settledAt'> & { id?: string };

const effects = new Map<string, (customer: PersonData, payment: Payment) => void>();

/** What follows when payments with this purpose are paid or cancelled. */
export const whenSettled = (purpose: string, effect: (customer: PersonData, payment: Payment) => void) =>
  void effects.set(purpose, effect);

/** What is paid in the payment app. The simulated phone opens such a page only where that app is installed. */
const isForPaymentApp = ({ purpose }: Pick<Payment, 'purpose'>) =>
  purpose === 'order' || purpose === 'agreement';

/** Gives the payment and the address of its page. Services read later from `outcome` what became of it. */
export function askForPayment(customer: PersonData, facts: NewPayment) {
  const payment: Payment = { id: randomUUID(), ...facts };
  customer.payments.push(payment);
  const path = `/payment/${customer.profile.customerIds.belmoId}/${payment.id}`;
  return { payment, page: local(isForPaymentApp(payment) ? `${path}?app=vipps` : path) };
}

export const findPayment = ({ payments }: PersonData, id: string | undefined) =>
  payments.find((payment) => payment.id === id);

/** A service's text in both languages. */
const inBoth = (text: string) => bothInPage(resolveTexts(text, 'NO', ''), resolveTexts(text, 'EN', ''));

const button = (outcome: Outcome, label: string, look = 'other') =>
  `<button class="${look}" name="outcome" value="${outcome}">${label}</button>`;

const askPage = ({ title, amount, purpose }: Payment) =>
  page(
    `<h1>${inBoth(title)}</h1>
<p class="quiet">${amount.toLocaleString('nb-NO', { style: 'currency', currency: 'NOK' })}</p>
<form method="post">
  ${button('paid', bothInPage('Betal', 'Pay'), 'main')}
  ${button('cancelled', bothInPage('Avbryt', 'Cancel'))}
  ${
    purpose === 'order'
      ? `<p class="quiet">${bothInPage('Eller se hva som skjer når noe går galt:', 'Or see what happens when something goes wrong:')}</p>
  ${button('declined', bothInPage('Kortet blir avvist', 'The card is declined'))}
  ${button('expired', bothInPage('Tiden går ut', 'The time runs out'))}
  ${button('undelivered', bothInPage('Produktet kan ikke leveres', 'The product can’t be delivered'))}`
      : ''
  }
</form>`,
    { title: 'Veltrum' },
  );

/** The app is open in another tab and hears links from outside on a channel. */
const returnPage = (link: string) =>
  page(
    `<p>${bothInPage('Du kan lukke denne siden.', 'You can close this page.')}</p>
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
    const text = bothInPage('Betalingen finnes ikke.', 'There is no such payment.');
    response.writeHead(404, headers).end(page(`<p>${text}</p>`, { title: 'Veltrum' }));
    return true;
  }
  if (request.method === 'POST' && !payment.outcome) {
    const form = await readForm(request);
    payment.outcome = outcomes.find((name) => name === form.get('outcome')) ?? 'cancelled';
    payment.settledAt = new Date();
    if (payment.purpose) effects.get(payment.purpose)?.(customer, payment);
    keepRecords(phone, person, customer);
  }
  const { outcome, paidLink, cancelledLink } = payment;
  const body = outcome ? returnPage(outcome === 'paid' ? paidLink : cancelledLink) : askPage(payment);
  response.writeHead(200, headers).end(body);
  return true;
};
