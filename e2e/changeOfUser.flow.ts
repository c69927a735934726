import assert from 'node:assert/strict';
import { flow, type Play } from './flow';
import { logIn } from './logIn';
import { openScreen } from './openScreen';

const button = ({ page }: Play, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const person = ({ page }: Play, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).last();
const openChange = ({ page }: Play) => openScreen(page, 'ChangeUserScreen', { msisdn: '42130811' });

/** From the list that opens by itself to the button that confirms. */
async function chooseEmil(play: Play) {
  await person(play, 'Emil Fjellvikås').click();
  await button(play, 'Fortsett').click();
  await play.see('Tidligere bruker');
  await person(play, 'Emil Aron Fjellvikås').waitFor();
  assert.ok(await button(play, 'Bekreft').isDisabled());
  await play.page.getByRole('checkbox').filter({ visible: true }).click();
}

flow('change of user: a number is handed over once, to somebody else than its user', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  const changes: (string | null)[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PUT') changes.push(request.postData());
  });
  await openChange(play);
  await see('Emil Fjellvikås');
  await page.getByText('Jonas Fjellvikås').filter({ visible: true }).waitFor({ state: 'detached' });

  await page.request.patch('/operator/faults', {
    data: { updateMobileSubscriptionUser: { status: 503, once: true } },
  });
  await chooseEmil(play);
  await button(play, 'Bekreft').click();
  await see(/updateMobileSubscriptionUser fails/);
  await button(play, 'Fortsett').click();

  await openChange(play);
  await chooseEmil(play);
  await button(play, 'Bekreft').dblclick();
  await see('Bestilling fullført');
  assert.equal(changes.length, 2);
  assert.match(changes[1] ?? '', /^userId=\S+$/);
  await button(play, 'Fortsett').click();

  await openChange(play);
  await see('Nora Fjellvikås (meg)');
  await page.evaluate(() => history.back());
  await see('Ingen bruker valgt');
  await see('Emil Aron Fjellvikås');
});
