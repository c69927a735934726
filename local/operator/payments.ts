import { randomUUID } from 'node:crypto';
import { readAll } from './api/readBody';
import type { Handler } from './handler';
import { findPerson } from './people';
import { local } from './people/build/text';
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

const escapeMarkup = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const page = ({ title, amount }: Payment) => `<!doctype html>
<html lang="nb">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>Betaling</title>
  <style>
    body { display: grid; place-content: center; gap: 16px; min-height: 90vh; margin: 24px; font: 17px/1.5 system-ui; text-align: center }
    button { padding: 12px 32px; border: 1px solid #1c16c5; border-radius: 24px; background: #fff; color: #1c16c5; font: inherit; cursor: pointer }
    button[value=paid] { background: #1c16c5; color: #fff }
  </style>
  <h1>${escapeMarkup(title)}</h1>
  <p>${amount.toLocaleString('nb-NO', { style: 'currency', currency: 'NOK' })}</p>
  <form method="post">
    <button name="outcome" value="paid">Betal</button>
    <button name="outcome" value="cancelled">Avbryt</button>
  </form>
</html>`;

/** The app is open in another tab and hears links from outside on a channel. */
const returnPage = (link: string) => `<!doctype html>
<meta charset="utf-8" />
<title>Betaling</title>
<p>Du kan lukke denne siden.</p>
<script>
  const channel = new BroadcastChannel('phone');
  channel.postMessage({ type: 'link', url: ${JSON.stringify(link).replaceAll('<', '\\u003c')} });
  channel.close();
  window.close();
</script>`;

export const paymentPages: Handler = async (request, response, { pathname }) => {
  const [root, belmoid, id, ...rest] = pathname.split('/').filter(Boolean);
  if (root !== 'payment' || rest.length) return false;
  const phone = phoneOf(request);
  const person = findPerson(belmoid);
  const customer = person && recordsOf(phone, person);
  const payment = customer && findPayment(customer, id);
  const headers = { 'Content-Type': 'text/html; charset=utf-8' };
  if (!payment) {
    response.writeHead(404, headers).end('<p>Betalingen finnes ikke.');
    return true;
  }
  if (request.method === 'POST' && !payment.outcome) {
    const form = new URLSearchParams((await readAll(request)).toString());
    payment.outcome = form.get('outcome') === 'paid' ? 'paid' : 'cancelled';
    payment.settledAt = new Date();
    if (payment.purpose) effects.get(payment.purpose)?.(customer, payment);
    keepRecords(phone, person, customer);
  }
  const { outcome, paidLink, cancelledLink } = payment;
  const body = outcome ? returnPage(outcome === 'paid' ? paidLink : cancelledLink) : page(payment);
  response.writeHead(200, headers).end(body);
  return true;
};
