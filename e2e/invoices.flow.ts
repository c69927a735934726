import assert from 'node:assert/strict';
import { inDays } from '../local/operator/people/build/dates';
import { flow, type Play } from './flow';
import { openPayment, pay, payAndClose } from './pay';

const openInvoices = ({ page }: Play) => page.getByRole('tab', { name: /^Faktura/ }).click();

flow('invoice: it is paid once, and every tab knows', async (play) => {
  const { page, logIn, press, see, seeNoMore, text } = play;
  await logIn();
  const payments = play.watchChanges('/payment-connect/v1/transactions');
  await openInvoices(play);
  await press('1 489,00 kr');
  await see('Betal faktura');
  await page.reload();
  // The payment page leads back to the first tab. The tab of invoices still shows this invoice.
  for (const count of [1, 2]) {
    await pay(play, 'Betal faktura', 'Avbryt');
    await see('Betaling kansellert');
    assert.equal(payments.length, count);
    await openInvoices(play);
    await see('Ubetalt');
  }
  const otherTab = await page.context().newPage();
  await otherTab.goto('/invoice/410200318/details');
  await otherTab.getByText('Betal faktura').waitFor();
  await page.bringToFront();
  await pay(play, 'Betal faktura', 'Betal');
  await see('Behandles...');
  await seeNoMore('Betal faktura');
  await see(/^Betalt \d/);
  assert.equal(payments.length, 3);
  await otherTab.getByText(/^Betalt \d/).waitFor();
  await otherTab.close();
  await page.reload();
  await see(/^Betalt \d/);
  const [file] = await Promise.all([page.waitForEvent('download'), press('Last ned faktura')]);
  assert.equal(file.suggestedFilename(), '410200318.pdf');

  await openInvoices(play);
  await see('399,00 kr');
  const [unpaid = ''] = /Ubetalte fakturaer.*Betalte fakturaer/s.exec(await text()) ?? [];
  assert.ok(unpaid && !unpaid.includes('1 489,00 kr'));
});

flow('invoice: an employer’s is paid once, also by who comes back by hand', async (play) => {
  const { logIn, openScreen, phone, see, seeNoMore } = play;
  await logIn('Amina Haugslien');
  const payments = play.watchChanges('/payment-connect/v1/transactions');
  await openScreen('MobileInvoiceDetails', { invoiceId: '441100390' });
  const payment = await openPayment(play, 'Betal faktura');
  await phone.send({ type: 'appState', state: 'background' });
  await payAndClose(payment);
  await phone.send({ type: 'appState', state: 'active' });
  await seeNoMore('Betal faktura');
  await see(/^Betalt \d/);
  assert.equal(payments.length, 1);
});

flow('invoice: an employer’s isn’t offered again in another tab or after a reload', async (play) => {
  const { button, logIn, openScreen, page, see } = play;
  await logIn('Amina Haugslien');
  await openScreen('MobileInvoiceDetails', { invoiceId: '441100390' });
  await button('Betal faktura').waitFor();
  const otherTab = await page.context().newPage();
  await otherTab.goto('/invoice/441100390/details');
  await otherTab.getByText('Betal faktura').waitFor();
  await page.bringToFront();
  await pay(play, 'Betal faktura', 'Betal');
  await otherTab.getByText('Behandles...').waitFor();
  await page.reload();
  await see(/^Betalt \d/);
  await otherTab.getByText(/^Betalt \d/).waitFor();
});

flow('invoice: it is due on the same day west of Greenwich', async ({ logIn, open, page, see }) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setTimezoneOverride', { timezoneId: 'America/New_York' });
  await logIn('Gudrun Steinhaugen');
  await open('/faktura');
  // The service gives the due date of her internet and TV bill without a time.
  const date = inDays(6).toLocaleDateString('nb-NO', { day: 'numeric', month: 'short', year: 'numeric' });
  await see(new RegExp(`Forfall.* ${date}`, 'i'));
});

flow('invoice: a payment is postponed once, for a fee that shows', async (play) => {
  const { logIn, press, see } = play;
  await logIn();
  const postponements = play.watchChanges('/deferral');
  await openInvoices(play);
  await press('399,00 kr');
  await press('Utsett betaling');
  await see('59,- kr');
  await press('Utsett', 2);
  await see(/^Ny forfallsdato: /);
  await press('Fortsett');
  await see('458,00 kr');
  assert.equal(postponements.length, 1);
});

flow('invoice: what can’t be read is an error, what isn’t there is not', async (play) => {
  const { page, logIn, open, press, see } = play;
  await logIn('Mikkel Strandlien');
  await play.fail({ getTransactions: { status: 400 } });
  await open('/faktura');
  await see('Prøv igjen');
  assert.equal(await page.getByText('Fant ingen fakturaer').count(), 0);
  await play.fail({ getTransactions: null });
  await press('Prøv igjen');
  await see('Fant ingen fakturaer');
});

flow('invoice control: an employee picks a number and follows the costs into their lines', async (play) => {
  const { page, logIn, open, press, see } = play;
  await logIn('Amina Haugslien');
  await open('/faktura');
  await press('Utgifter fra bedriften');
  await press('441 80 230');
  await press('294,- kr');
  await press('Bruk i Norge');
  await see('-200,00 kr');
  await page.goBack();
  await press('Fordelingsregler');
  await see('Land: Danmark, Sverige');
  await page.goBack();
  await page.goBack();
  await see('294,- kr');
  await page.goBack();
  await see('Ubetalte fakturaer');
});

flow('invoice control: a message every month outlasts a reload', async (play) => {
  const { page, logIn, open, press, see } = play;
  await logIn('Henrik Tverrelvmo');
  await open('/faktura');
  await press('Utgifter fra bedriften');
  await see('220,- kr');
  await press('SMS-varslinger');
  await page.getByRole('switch', { checked: false }).waitFor();
  await press('Hver måned');
  await page.getByRole('switch', { checked: true }).waitFor();
  await page.reload();
  await page.getByRole('switch', { checked: true }).waitFor();
  await page.getByRole('radio', { name: 'Hver måned', checked: true }).waitFor();
});

flow('top-up: it is paid in the payment app, and the balance follows by itself', async (play) => {
  const { phone, logIn, open, press, see, acceptTerms, button } = play;
  await logIn('Sander Lyngmoen');
  await see('143,50');
  const orders = play.watchChanges('/payment-vipps/v2/orders');
  await open('/top-up/43221060');
  await press('400');
  await see('543,50 kr');
  await press('Fortsett');
  await acceptTerms();
  await phone.set({ installedApps: [] });
  await button(/Vipps/).click();
  await see(/Kunne ikke åpne Vipps/);
  await press('Fortsett');
  await phone.set({ installedApps: ['vipps'] });

  await press('Fortsett');
  await acceptTerms();
  await pay(play, /Vipps/, 'Betal');
  await see('Betaling vellykket');
  await see('400,00 kr');
  assert.equal(orders.length, 2);
  await press('Fortsett');
  await see('593,50');
});

flow('top-up: a customer who pays and comes back by hand doesn’t pay twice', async (play) => {
  const { page, logIn, open, press, see, acceptTerms } = play;
  await logIn('Sander Lyngmoen');
  await open('/top-up/43221060');
  await press('Fortsett');
  await acceptTerms();
  const orders = play.watchChanges('/payment-vipps/v2/orders');
  const payment = await openPayment(play, /Vipps/);
  await page.reload();
  await payAndClose(payment);
  await page.goBack();
  await see('Betaling vellykket');
  await press('Fortsett');
  await see('343,50');
  assert.equal(orders.length, 1);
});
