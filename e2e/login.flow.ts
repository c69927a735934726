import assert from 'node:assert/strict';
import { flow, type Play } from './flow';

const frameOf = (page: Play['page']) => page.frameLocator('dialog iframe');
const start = (page: Play['page']) => page.getByRole('button', { name: 'Logg inn' }).click();

async function logIn({ page, open }: Play) {
  await open();
  await start(page);
  await frameOf(page).getByRole('button', { name: 'Nora' }).click();
  await page.getByRole('tablist').waitFor();
}

const setFault = (page: Play['page'], faults: object) =>
  page.evaluate((body) => fetch('/operator/faults', { method: 'PATCH', body }), JSON.stringify(faults));

flow('a user cancels the login, is refused, logs in and stays so', async (play) => {
  const { page, open, see } = play;
  await open();
  await start(page);
  await page.getByRole('button', { name: 'Avbryt', exact: true }).click();
  await start(page);
  await frameOf(page).getByRole('button', { name: 'Avbryt innloggingen' }).click();
  await see('Bruker kansellerte pålogging');
  await logIn(play);
  await page.reload();
  await page.getByRole('tablist').waitFor();
});

flow('a renewed token keeps the user logged in; a refused one shows the login', async (play) => {
  const { page, phone } = play;
  await logIn(play);
  const token = () => page.evaluate(() => JSON.parse(localStorage['preference:auth'] ?? '{}').accessToken);
  const first = await token();
  await phone.set({ clockOffset: 100_000 });
  await page.reload();
  await page.getByRole('tablist').waitFor();
  await page.waitForFunction((old) => !localStorage['preference:auth']?.includes(old), first);
  assert.ok(await token());

  await setFault(page, { 'identity.token': { status: 400 } });
  await phone.set({ clockOffset: 300_000 });
  await page.reload();
  await page.getByRole('button', { name: 'Logg inn' }).waitFor();
  assert.equal(await token(), undefined);
});

flow('a user confirms who they are for somebody who asks, and is back where they were', async (play) => {
  const { page, open, see } = play;
  await logIn(play);
  await open('/login/Banken');
  await see('Banken bekreftelse');
  const confirm = page.getByRole('button', { name: 'Bekreft med BankID' });
  await confirm.click();
  await frameOf(page).getByRole('button', { name: 'Bekreft' }).click();
  await confirm.waitFor({ state: 'detached' });
  await page.getByRole('tablist').waitFor();
});
