import assert from 'node:assert/strict';
import { flow, type Play } from './flow';
import { logIn } from './logIn';

const shown = ({ page }: Play, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
const press = (play: Play, text: string) => shown(play, text).click();
const tab = ({ page }: Play, name: RegExp) => page.getByRole('tab', { name });

/** Collects the changes that go out. */
function watch({ page }: Play, path: string) {
  const sent: (string | null)[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && new URL(request.url()).pathname.endsWith(path))
      sent.push(request.postData());
  });
  return sent;
}

/** Presses what leads to the payment page, and a button there. */
async function pay({ page }: Play, button: string | RegExp, answer: string) {
  const [payment] = await Promise.all([
    page.context().waitForEvent('page'),
    page.getByRole('button', { name: button }).filter({ visible: true }).last().dblclick(),
  ]);
  await payment.getByRole('button', { name: answer, exact: true }).click();
}

flow('invoice: it is paid once, and every tab knows', async (play) => {
  const { page, open, see, text } = play;
  await open();
  await logIn(page);
  const payments = watch(play, '/payment-connect/v1/transactions');
  await tab(play, /^Faktura/).click();
  await press(play, '1 489,00 kr');
  await pay(play, 'Betal faktura', 'Avbryt');
  await see('Betaling kansellert');
  assert.equal(payments.length, 1);

  // The way back has led to the first tab; this one still shows the invoice.
  await tab(play, /^Faktura/).click();
  await see('Ubetalt');
  await pay(play, 'Betal faktura', 'Betal');
  await see('Behandles...');
  assert.equal(await page.getByText('Betal faktura').filter({ visible: true }).count(), 0);
  await see(/^Betalt \d/);
  assert.equal(payments.length, 2);
  await page.reload();
  await see(/^Betalt \d/);
  const [file] = await Promise.all([page.waitForEvent('download'), press(play, 'Last ned faktura')]);
  assert.equal(file.suggestedFilename(), '410200318.pdf');

  await tab(play, /^Faktura/).click();
  await see('399,00 kr');
  const [unpaid = ''] = /Ubetalte fakturaer.*Betalte fakturaer/s.exec(await text()) ?? [];
  assert.ok(unpaid && !unpaid.includes('1 489,00 kr'));
});

flow('invoice: a payment is postponed once, for a fee that shows', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  const postponements = watch(play, '/deferral');
  await tab(play, /^Faktura/).click();
  await press(play, '399,00 kr');
  await press(play, 'Utsett betaling');
  await see('59,- kr');
  await shown(play, 'Utsett').dblclick();
  await see(/^Ny forfallsdato: /);
  await press(play, 'Fortsett');
  await see('458,00 kr');
  assert.equal(postponements.length, 1);
});

flow('invoice: what can’t be read is an error, what isn’t there is not', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page, 'Mikkel Strandlien');
  await page.request.patch('/operator/faults', { data: { getTransactions: { status: 400 } } });
  await open('/faktura');
  await see('Prøv igjen');
  assert.equal(await page.getByText('Fant ingen fakturaer').count(), 0);
  await page.request.patch('/operator/faults', { data: { getTransactions: {} } });
  await press(play, 'Prøv igjen');
  await see('Fant ingen fakturaer');
});

flow('invoice control: an employee picks a number and follows the costs into their lines', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page, 'Amina Haugslien');
  await open('/faktura');
  await press(play, 'Utgifter fra bedriften');
  await press(play, '441 80 230');
  await press(play, '294,- kr');
  await press(play, 'Bruk i Norge');
  await see('-200,00 kr');
  await page.goBack();
  await press(play, 'Fordelingsregler');
  await see('Land: Danmark, Sverige');
  await page.goBack();
  await page.goBack();
  await see('294,- kr');
  await page.goBack();
  await see('Ubetalte fakturaer');
});

flow('invoice control: a message every month outlasts a reload', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page, 'Henrik Tverrelvmo');
  await open('/faktura');
  await press(play, 'Utgifter fra bedriften');
  await see('220,- kr');
  await press(play, 'SMS-varslinger');
  await page.getByRole('switch', { checked: false }).waitFor();
  await press(play, 'Hver måned');
  await page.getByRole('switch', { checked: true }).waitFor();
  await page.reload();
  await page.getByRole('switch', { checked: true }).waitFor();
  await page.getByRole('radio', { name: 'Hver måned', checked: true }).waitFor();
});

flow('top-up: it is paid in the payment app, and the balance follows by itself', async (play) => {
  const { page, phone, open, see } = play;
  await open();
  await logIn(page, 'Sander Lyngmoen');
  await see('143,50');
  const orders = watch(play, '/payment-vipps/v2/orders');
  await open('/top-up/43221060');
  await press(play, '400');
  await see('543,50 kr');
  await press(play, 'Fortsett');
  const accept = () => page.getByRole('checkbox').filter({ visible: true }).last().click();
  await accept();
  await phone.set({ installedApps: [] });
  await page.getByRole('button', { name: /Vipps/ }).click();
  await see(/Kunne ikke åpne Vipps/);
  await press(play, 'Fortsett');
  await phone.set({ installedApps: ['vipps'] });

  await press(play, 'Fortsett');
  await accept();
  await pay(play, /Vipps/, 'Betal');
  await see('Betaling vellykket');
  assert.equal(orders.length, 2);
  await press(play, 'Fortsett');
  await see('593,50');
});
