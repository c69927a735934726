import type { Page } from 'playwright-core';
import type { Play } from './flow';

/** Presses a button that leads to a payment page, as an impatient user does, and gives that page. */
export async function openPayment({ page, button }: Play, name: string | RegExp): Promise<Page> {
  const [payment] = await Promise.all([page.context().waitForEvent('page'), button(name).dblclick()]);
  return payment;
}

export const answer = (payment: Page, label: string) =>
  payment.getByRole('button', { name: label, exact: true }).click();

export async function pay(play: Play, name: string | RegExp, label: string) {
  await answer(await openPayment(play, name), label);
}

/** Pays, but closes the page before it can lead back to the app. */
export async function payAndClose(payment: Page) {
  await payment.evaluate(() =>
    fetch(location.href, { method: 'POST', body: new URLSearchParams({ outcome: 'paid' }) }),
  );
  await payment.close();
}
