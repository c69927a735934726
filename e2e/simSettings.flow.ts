import assert from 'node:assert/strict';
import { flow, type Play } from './flow';

/** Watches what a press sends: it must be one request, however often it is pressed. */
async function pressTwice({ button, press, watchChanges }: Play, name: string) {
  const sent = watchChanges(/\/mobile-/);
  await press(name, 2);
  await button('Fortsett').waitFor();
  assert.equal(sent.length, 1);
}

const openSim = ({ openScreen }: Play, msisdn: string, simMsisdn = msisdn) =>
  openScreen('SimCardOverviewScreen', { msisdn, simMsisdn, iccId: '' });

flow('SIM card: a blocked one opens only by its own code', async (play) => {
  const { button, field, logIn, page, press, see } = play;
  await logIn();
  await openSim(play, '4742130755', '4742130756');
  await press('Sperr SIM-kort');
  await field('Åpningskode').fill('12a4');
  assert.ok(await button('Sperr SIM-kort').isDisabled());
  await field('Åpningskode').fill('1234');
  await pressTwice(play, 'Sperr SIM-kort');
  await see('SIM-kortet er sperret');
  await press('Fortsett');

  await openSim(play, '4742130755', '4742130756');
  await press('SIM-kort sperret');
  await press('Åpne');
  await field('Åpningskode').fill('4321');
  await press('Åpne');
  await see(/Feil PIN-kode/);
  await press('Fortsett');
  await see('Hva vil du gjøre?');
  await press('Åpne');
  await field('Åpningskode').fill('1234');
  await pressTwice(play, 'Åpne');
  await see('SIM-kortet ditt er nå åpent');
  // "Back" skips the page that would still call the card blocked.
  await page.evaluate(() => history.back());
  await see('Sperr SIM-kort');
});

flow('SIM card: a failed block shows an error and can be sent again', async (play) => {
  const { fail, field, logIn, phone, press, see } = play;
  await logIn('Sander Lyngmoen');
  await openSim(play, '4743221060');
  const block = async () => {
    await press('Sperr SIM-kort');
    await field('Åpningskode').fill('1234');
    await press('Sperr SIM-kort');
  };
  await fail({ addBarrring: { status: 503, once: true } });
  await block();
  await see('Feil');
  await press('Fortsett');

  await phone.set({ network: 'offline' });
  await block();
  await see('Ingen internettforbindelse');
  await press('Fortsett');

  await phone.set({ network: 'wifi' });
  await block();
  await see('SIM-kortet er sperret');
});

flow('SIM card: a new name shows, and a cancelled card is gone', async (play) => {
  const { fail, field, logIn, press, see } = play;
  await logIn();
  await openSim(play, '4742130755', '4742130758');
  await press('Endre navn på SIM-kort');
  await field('Navn på SIM-kort').fill('Reservetelefon');
  await pressTwice(play, 'Endre navn på SIM-kort');
  await see('Navnet på SIM-kortet er endret');
  await press('Fortsett');

  await openSim(play, '4742130755', '4742130758');
  await see('Reservetelefon');
  await press('Si opp SIM-kort');
  await see('Tvilling-SIM');
  await fail({ order: { status: 500, once: true } });
  await press('Bekreft');
  await see('Feil');
  await press('Fortsett');
  await press('Si opp SIM-kort');
  await pressTwice(play, 'Bekreft');
  await see('SIM-kortet er sagt opp');
  await press('Fortsett');
  await openSim(play, '4742130755', '4742130758');
  await see('Prøv igjen');
});

flow('SIM card: twin settings are saved only when they were read', async (play) => {
  const { button, fail, logIn, openScreen, page, see } = play;
  await logIn();
  const openSettings = () => openScreen('ChangeTwinSettingsScreen', { simMsisdn: '4742130756' });
  await fail({ getConfigForTwinNumber: { status: 400, once: true } });
  await openSettings();
  const retry = button('Prøv igjen');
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
    const { confirmWithBankId, field, logIn, press, see } = play;
    await logIn();
    await openSim(play, '4742130755', '4742130756');
    await press('Aktiver SIM-kort');
    const number = field('SIM-nummer');
    await number.fill('89479900000099999999');
    await press('Aktiver SIM-kort');
    await press('Lukk');
    await number.waitFor();
    assert.equal(await number.inputValue(), '89479900000099999999');
    await press('Aktiver SIM-kort');
    await confirmWithBankId();
    await see('Aktiveringen er fullført');
  },
);

flow('SIM card: a finger that moves over the cards scrolls the page', async ({ logIn, openScreen, page }) => {
  await logIn();
  await page.setViewportSize({ width: 390, height: 500 });
  await openScreen('AllSubscriptionSimsOverviewScreen', { msisdn: '4742130755' });
  const card = page.getByText('Klokka');
  const getPlace = async () => (await card.boundingBox()) ?? { x: 0, y: 0 };
  const { x, y } = await getPlace();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  for (let moved = 20; moved <= 100; moved += 20)
    await devTools.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: [{ x, y: y - moved }],
    });
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  assert.ok((await getPlace()).y < y);
});
