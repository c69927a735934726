import assert from 'node:assert/strict';
import { flow, type Play } from './flow';
import { logIn, loginPages } from './logIn';
import { openScreen } from './openScreen';

const button = ({ page }: Play, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const card = ({ page }: Play, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).last();
const acceptTerms = ({ page }: Play) => page.getByRole('checkbox').filter({ visible: true }).last().click();

/** Collects the orders that go out. */
function watch({ page }: Play, path: string) {
  const sent: (string | null)[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && new URL(request.url()).pathname.endsWith(path))
      sent.push(request.postData());
  });
  return sent;
}

flow('SIM order: an extra card takes a step-up, and a second press of the user', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  const orders = watch(play, '/mobile-order/v2/order');
  await openScreen(page, 'SimCardOfferScreen', { msisdn: '42130755' });
  await card(play, 'Datakort').click();
  await card(play, 'SIM-kort').click();
  await see('Månestien 12 B, 9993 Solvåg');
  assert.ok(await button(play, 'Bekreft').isDisabled());
  await acceptTerms(play);
  await button(play, 'Bekreft').click();
  await button(play, 'Bekreft med BankID').click();
  await loginPages(page).getByRole('button', { name: 'Bekreft' }).click();
  await button(play, 'Bekreft med BankID').waitFor({ state: 'detached' });
  assert.deepEqual(orders, []);

  await button(play, 'Bekreft').dblclick();
  await see('Bestilling fullført');
  assert.equal(orders.length, 1);
  await button(play, 'Fortsett').click();
  await openScreen(page, 'SimCardOverviewScreen', { msisdn: '42130755', simMsisdn: '42130759', iccId: '' });
  await see('89479900000042130759');
});

flow('SIM order: a card is replaced by an eSIM, which is installed', async (play) => {
  const { page, phone, open, see } = play;
  await open();
  await logIn(page, 'Sander Lyngmoen');
  const orders = watch(play, '/simcards');
  await openScreen(page, 'SimCardOverviewScreen', { msisdn: '43221060', simMsisdn: '43221060', iccId: '' });
  const order = async () => {
    await page.getByRole('link', { name: 'Bytt SIM-kort' }).or(button(play, 'Bytt SIM-kort')).click();
    await card(play, 'eSIM').click();
    await acceptTerms(play);
    await button(play, 'Bekreft').dblclick();
  };
  await page.request.patch('/operator/faults', {
    data: { orderReplacementSimCard: { status: 503, once: true } },
  });
  await order();
  await button(play, 'Fortsett').click();
  await order();
  await see('Nytt SIM-kort er bestilt');
  assert.equal(orders.length, 2);
  await button(play, 'Fortsett').click();

  await phone.set({ esim: { outcome: 'failed' } });
  await openScreen(page, 'QRCodeActivationScreen', { msisdn: '43221060', iccId: '89479901000043221060' });
  await button(play, 'Installer eSIM').click();
  await see('eSIM kan ikke aktiveres på denne enheten');
  await button(play, 'OK').click();
  await phone.set({ esim: { outcome: 'installed' } });
  await button(play, 'Installer eSIM').click();
  await see('Aktiveringen er fullført');
});

flow('SIM order: what is offered can be read again after a failure', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  await page.request.patch('/operator/faults', {
    data: { mobileproductv2getOffers: { status: 400, once: true } },
  });
  await openScreen(page, 'SimCardOfferScreen', { msisdn: '42130755' });
  await button(play, 'Prøv igjen').click();
  await see('Tvilling-SIM');
  await openScreen(page, 'SimCardOfferScreen', { msisdn: '42130844' });
  await see('Ingen tilgjengelige SIM-kort');
});
