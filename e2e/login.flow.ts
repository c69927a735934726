import assert from 'node:assert/strict';
import { people } from '../local/operator/people';
import { flow } from './flow';
import { declineTour, loginButton, loginPages, logOut, seeTabs } from './logIn';
import type { Play } from './makePlay';

for (const { name } of people)
  flow(`login: ${name} gets in`, async ({ logIn }) => {
    await logIn(name);
  });

flow('login: it lasts after a reload, and after its token has expired', async ({ logIn, page, phone }) => {
  await logIn();
  await page.reload();
  await seeTabs(page);
  const renewal = page.waitForResponse((response) => response.url().endsWith('/identity/token'));
  await phone.set({ clockOffset: 3_600_000 });
  await page.reload();
  assert.equal((await renewal).status(), 200);
  await seeTabs(page);
});

flow(
  'login: cancelled, refused and failed ones can be tried again',
  async ({ fail, open, page, press, see, text }) => {
    await open();
    await loginButton(page).click();
    await loginPages(page).getByText('Velg hvem du vil være').waitFor();
    await press('Avbryt');
    await loginButton(page).waitFor();
    assert.doesNotMatch(await text(), /kansellerte|galt/);

    await loginButton(page).click();
    await loginPages(page).getByText('Avbryt innloggingen').click();
    await see('Bruker kansellerte pålogging');

    // A refused code starts the app over; the message is still there after that.
    await fail({ 'identity.token': { status: 400, once: true } });
    await loginButton(page).click();
    await loginPages(page).getByText('Nora Fjellvikås').click();
    await see('Oops, noe gikk galt!');

    await fail({ 'identity.discovery': { status: 503, once: true } });
    await page.reload();
    await loginButton(page).click();
    await seeTabs(page);
  },
);

/** Makes reads of the customer demand a stronger login until the app has opened the page for it. */
async function openStepUp({ fail, open, page }: Play) {
  // Delayed until the screens are open.
  await fail({ getLoggedInCustomer: { status: 401, errorCode: 4012203, delay: 2000 } });
  await open('/shop');
  await page.getByRole('button', { name: 'Bekreft med BankID' }).waitFor();
  await fail({ getLoggedInCustomer: null });
}

flow('login: new scopes open the login without a tap', async ({ fail, logIn, page, press, see }) => {
  await logIn();
  const forgetScopes = () => page.evaluate(() => localStorage.removeItem('preference:authScopesInfo'));
  await forgetScopes();
  await page.reload();
  await seeTabs(page);

  await forgetScopes();
  await fail({ 'identity.token': { status: 500, once: true } });
  await page.reload();
  await see('Oops, noe gikk galt!');
  await press('Prøv igjen');
  await seeTabs(page);
});

flow('login: a step-up leads back to where the user was', async (play) => {
  const { logIn, page, see } = play;
  await logIn();
  await openStepUp(play);
  const confirm = page.getByRole('button', { name: 'Bekreft med BankID' });
  await confirm.click();
  await loginPages(page).getByText('Avbryt innloggingen').click();
  await see('Bruker kansellerte pålogging');
  const repeated = page.waitForResponse((response) => response.url().includes('/api/customers/v1'));
  await confirm.click();
  await loginPages(page).getByRole('button', { name: 'Bekreft' }).click();
  assert.equal((await repeated).status(), 200);
  await confirm.waitFor({ state: 'detached' });
  assert.equal(await page.getByRole('tab', { selected: true }).innerText(), 'Butikk');
  // The app has left the page of the step-up, to which "Back" mustn't lead.
  await page.waitForURL((address) => !address.pathname.startsWith('/login'));
});

flow('login: a step-up by another customer starts the app over', async (play) => {
  const { logIn, page, press, see } = play;
  await logIn();
  await openStepUp(play);
  await page.getByRole('button', { name: 'Bekreft med BankID' }).click({ delay: 1000 });
  await loginPages(page).getByText('Mikkel Strandlien').click();
  await loginPages(page).getByRole('button', { name: 'Bekreft' }).click();
  await declineTour(page);
  await press('Meldinger');
  await see('Ingen abonnementer?');
});

flow('logout: a failure at the provider is shown once', async ({ fail, logIn, page, press, see, text }) => {
  await logIn();
  await logOut(page);
  await see('Velkommen');
  await page.reload();
  await see('Velkommen');

  await logIn('Sander Lyngmoen');
  await fail({ 'identity.logout': { status: 500, once: true } });
  await logOut(page);
  await see('Kunne ikke logge ut fra alle Veltrum ID-økter');
  const account = page.waitForEvent('popup');
  await press('Veltrum ID');
  await (await account).getByText('Sander Lyngmoen').waitFor();
  await press('Lukk');
  await see('Velkommen');
  await page.reload();
  await see('Velkommen');
  assert.doesNotMatch(await text(), /Kunne ikke logge ut/);
});

flow(
  'login: a test configuration shows its hosts and can’t replace production',
  async ({ open, press, see }) => {
    const openConfig = (host: string) => {
      const apiHost = `https://${host}/v1`;
      const backend = { id: 'test', name: 'Testmiljø', apiHost, loginType: 'veltrumIdPlusTest' };
      const text = JSON.stringify({ devMode: true, backends: [backend] });
      return open(`/testconfig/${encodeURIComponent(Buffer.from(text, 'latin1').toString('base64'))}`);
    };
    await openConfig('api.test.example');
    await see(/its address must be the operator’s own/);
    await openConfig('test.veltrum.example');
    await see('test.veltrum.example');
    await press('Install • Testmiljø');
    await press('Change environment');
    await see('https://test.veltrum.example/v1');
    await press('Testmiljø');
    await see('Restart required');
  },
);
