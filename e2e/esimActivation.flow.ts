import { flow, type Play } from './flow';
import { logIn, loginPages } from './logIn';
import { openScreen } from './openScreen';

const button = ({ page }: Play, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const card = ({ page }: Play, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).last();

flow('eSIM: one of the list is installed on this phone, after a step-up', async (play) => {
  const { page, phone, open, see } = play;
  await open();
  await logIn(page);
  await openScreen(page, 'AllSubscriptionSimsOverviewScreen', { msisdn: '42130755' });
  await card(play, 'Ny telefon').click();
  await card(play, 'Aktiver eSIM').click();
  await card(play, 'Aktiver på denne enheten').click();
  await button(play, 'Bekreft med BankID').click();
  await loginPages(page).getByRole('button', { name: 'Bekreft' }).click();

  await phone.set({ esim: { outcome: 'failed' } });
  await card(play, 'Aktiver på denne enheten').click();
  await button(play, 'Nedlastning').click();
  await see('eSIM kan ikke aktiveres på denne enheten');
  await button(play, 'Fortsett').click();

  await phone.set({ esim: { outcome: 'installed' } });
  await page.request.patch('/operator/faults', {
    data: { getESimActivationInfo_1: { status: 503, once: true } },
  });
  await card(play, 'Aktiver på denne enheten').click();
  await button(play, 'Nedlastning').dblclick();
  await see('Aktiveringen er fullført');
  await button(play, 'Fortsett').click();
  await card(play, 'Aktiver på en annen enhet').click();
  await page.locator('img[src^="data:image/png"]').waitFor();

  await openScreen(page, 'AllSubscriptionSimsOverviewScreen', { msisdn: '42130755' });
  await see('Ny telefon');
  await page.getByText('Ikke aktivert').waitFor({ state: 'detached' });
});
