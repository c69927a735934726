import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Play } from './flow';
import { logIn, loginPages } from './logIn';
import { openScreen } from './openScreen';

const shown = ({ page }: Play, role: 'button' | 'link' | 'textbox', name: string) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true }).last();

const press = (play: Play, name: string) => shown(play, 'button', name).click();
/** From the list of what can be done with a card. */
const choose = (play: Play, name: string) => shown(play, 'link', name).click();

const fail = (page: Page, faults: Record<string, object>) =>
  page.request.patch('/operator/faults', { data: faults });

/** Watches what a press sends: it must be one request, however often it is pressed. */
async function pressTwice(play: Play, name: string) {
  const sent: string[] = [];
  const { page } = play;
  const count = (request: { method: () => string; url: () => string }) => {
    if (request.method() !== 'GET' && request.url().includes('/api/mobile-')) sent.push(request.url());
  };
  page.on('request', count);
  await shown(play, 'button', name).dblclick();
  await shown(play, 'button', 'Fortsett').waitFor();
  page.off('request', count);
  assert.equal(sent.length, 1, sent.join('\n'));
}

const openSim = ({ page }: Play, msisdn: string, simMsisdn = msisdn) =>
  openScreen(page, 'SimCardOverviewScreen', { msisdn, simMsisdn, iccId: '' });

flow('SIM card: a blocked one opens only by its own code', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  await openSim(play, '42130755', '42130756');
  await choose(play, 'Sperr SIM-kort');
  await shown(play, 'textbox', 'Åpningskode').fill('12a4');
  assert.ok(await shown(play, 'button', 'Sperr SIM-kort').isDisabled());
  await shown(play, 'textbox', 'Åpningskode').fill('1234');
  await pressTwice(play, 'Sperr SIM-kort');
  await see('SIM-kortet er sperret');
  await press(play, 'Fortsett');

  await openSim(play, '42130755', '42130756');
  await page.getByText('SIM-kort sperret').click();
  await page.getByText('Åpne', { exact: true }).click();
  await shown(play, 'textbox', 'Åpningskode').fill('4321');
  await press(play, 'Åpne');
  await see(/Feil PIN-kode/);
  await press(play, 'Fortsett');
  await see('Hva vil du gjøre?');
  await page.getByText('Åpne', { exact: true }).filter({ visible: true }).click();
  await shown(play, 'textbox', 'Åpningskode').fill('1234');
  await pressTwice(play, 'Åpne');
  await see('SIM-kortet ditt er nå åpent');
});

flow('SIM card: a block that failed is told and can be sent again', async (play) => {
  const { page, phone, open, see } = play;
  await open();
  await logIn(page, 'Sander Lyngmoen');
  await openSim(play, '43221060');
  const block = async () => {
    await choose(play, 'Sperr SIM-kort');
    await shown(play, 'textbox', 'Åpningskode').fill('1234');
    await press(play, 'Sperr SIM-kort');
  };
  await fail(page, { addBarrring: { status: 503, once: true } });
  await block();
  await see('Feil');
  await press(play, 'Fortsett');

  await phone.set({ network: 'offline' });
  await block();
  await see('Ingen internettforbindelse');
  await press(play, 'Fortsett');

  await phone.set({ network: 'wifi' });
  await block();
  await see('SIM-kortet er sperret');
});

flow('SIM card: a new name shows, and a cancelled card is gone', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  await openSim(play, '42130755', '42130758');
  await choose(play, 'Endre navn på SIM-kort');
  await shown(play, 'textbox', 'Navn på SIM-kort').fill('Reservetelefon');
  await pressTwice(play, 'Endre navn på SIM-kort');
  await see('Navnet på SIM-kortet er endret');
  await press(play, 'Fortsett');

  await openSim(play, '42130755', '42130758');
  await see('Reservetelefon');
  await choose(play, 'Si opp SIM-kort');
  await see('Tvilling-SIM');
  await fail(page, { order: { status: 500, once: true } });
  await press(play, 'Bekreft');
  await see('Feil');
  await press(play, 'Fortsett');
  await choose(play, 'Si opp SIM-kort');
  await pressTwice(play, 'Bekreft');
  await see('SIM-kortet er sagt opp');
  await press(play, 'Fortsett');
  await openSim(play, '42130755', '42130758');
  await see('Prøv igjen');
});

flow('SIM card: twin settings are saved only when they were read', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  const openSettings = () => openScreen(page, 'ChangeTwinSettingsScreen', { simMsisdn: '42130756' });
  await fail(page, { getConfigForTwinNumber: { status: 400, once: true } });
  await openSettings();
  const retry = shown(play, 'button', 'Prøv igjen');
  await retry.waitFor();
  assert.equal(await page.getByRole('button', { name: 'Lagre' }).count(), 0);
  await retry.click();

  const mms = page.getByRole('checkbox', { name: /MMS/ });
  await mms.and(page.locator('[aria-checked=false]')).click();
  await mms.and(page.locator('[aria-checked=true]')).waitFor();
  await pressTwice(play, 'Lagre');
  await see('Innstillingene for tvilling-SIM er oppdatert');
  await openSettings();
  await mms.and(page.locator('[aria-checked=true]')).waitFor();
  await page.getByRole('checkbox', { name: /Samtaler/, checked: true }).waitFor();
});

flow(
  'SIM card: a closed identity check keeps the typed number, a confirmed one activates it',
  async (play) => {
    const { page, open, see } = play;
    await open();
    await logIn(page);
    await openSim(play, '42130755', '42130756');
    await choose(play, 'Aktiver SIM-kort');
    const number = shown(play, 'textbox', 'SIM-nummer');
    await number.fill('89479900000099999999');
    await press(play, 'Aktiver SIM-kort');
    await press(play, 'Lukk');
    await number.waitFor();
    assert.equal(await number.inputValue(), '89479900000099999999');
    await press(play, 'Aktiver SIM-kort');
    await press(play, 'Bekreft med BankID');
    await loginPages(page).getByRole('button', { name: 'Bekreft' }).click();
    await see('Aktiveringen er fullført');
  },
);
