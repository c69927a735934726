import assert from 'node:assert/strict';
import { flow, type Play } from './flow';

const openChange = ({ openScreen }: Play) => openScreen('ChangeUserScreen', { msisdn: '4742130811' });

/** From the list that opens by itself to the button that confirms. */
async function chooseEmil({ acceptTerms, button, press, see }: Play) {
  await press('Emil Fjellvikås');
  await press('Fortsett');
  await see('Tidligere bruker');
  await see('Emil Aron Fjellvikås');
  assert.ok(await button('Bekreft').isDisabled());
  await acceptTerms();
}

flow('change of user: a number is handed over once, to somebody else than its user', async (play) => {
  const { fail, logIn, page, press, see, seeNoMore, watchChanges } = play;
  await logIn();
  const changes = watchChanges('/user');
  await openChange(play);
  await see('Emil Fjellvikås');
  await seeNoMore('Jonas Fjellvikås');

  await fail({ updateMobileSubscriptionUser: { status: 503, once: true } });
  await chooseEmil(play);
  await press('Bekreft');
  await see(/updateMobileSubscriptionUser fails/);
  await press('Fortsett');

  await openChange(play);
  await chooseEmil(play);
  await press('Bekreft', 2);
  await see('Bestilling fullført');
  assert.equal(changes.length, 2);
  assert.deepEqual(Object.keys(Object(changes[1])), ['userId']);
  await press('Fortsett');

  await openChange(play);
  await see('Nora Fjellvikås (meg)');
  await page.evaluate(() => history.back());
  await see('Ingen bruker valgt');
  await see('Emil Aron Fjellvikås');
});
