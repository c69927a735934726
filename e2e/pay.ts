import type { Play } from './flow';

/** Presses a button that leads to a payment page, as an impatient user does, and answers there. */
export async function pay({ page, button }: Play, name: string | RegExp, answer: string) {
  const [payment] = await Promise.all([page.context().waitForEvent('page'), button(name).dblclick()]);
  await payment.getByRole('button', { name: answer, exact: true }).click();
}
