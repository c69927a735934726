import assert from 'node:assert/strict';
import { flow, type Play } from './flow';

const shown = (play: Play, role: 'button' | 'radio' | 'textbox', name?: string | RegExp) =>
  play.page.getByRole(role, { name }).filter({ visible: true }).first();

async function logInAs({ page }: Play, person: string) {
  await page.getByRole('button', { name: /Logg inn|Log in/ }).click();
  await page.frameLocator('dialog iframe').getByRole('button', { name: person }).click();
  await page.getByRole('tablist').waitFor();
}

async function openSettings(play: Play, entry?: string | RegExp) {
  await shown(play, 'button', 'Innstillinger').click();
  if (entry) await shown(play, 'button', entry).click();
}

flow('the chosen language and colours show at once and stay', async (play) => {
  const { page, open, see } = play;
  await open();
  await logInAs(play, 'Nora');
  await openSettings(play, 'Appinstillinger');
  const title = page.getByText('Tema', { exact: true });
  const colour = () => title.evaluate((element) => getComputedStyle(element).color);
  const inLight = await colour();
  await shown(play, 'radio', 'Mørkt').click();
  await shown(play, 'radio', 'Mørkt').and(page.locator('[aria-checked=true]')).waitFor();
  assert.notEqual(await colour(), inLight);

  await shown(play, 'radio', 'English').click();
  await see('App settings');
  await page.reload();
  for (const name of ['Dark', 'English'])
    await shown(play, 'radio', name).and(page.locator('[aria-checked=true]')).waitFor();
});

flow('a changed e-mail address is proven by a code, also later', async (play) => {
  const { page, open, see } = play;
  await open();
  await logInAs(play, 'Nora');
  await openSettings(play, 'Kontaktinformasjon');
  await see('nora@fjellvikaas.example');
  await page.getByRole('button', { name: 'Endre', exact: true }).nth(1).click();
  const save = shown(play, 'button', 'Lagre');
  assert.ok(await save.isDisabled());
  await shown(play, 'textbox', 'E-post').fill('nora@ny.example');
  await save.click();

  const code = shown(play, 'textbox', 'Bekreftelseskoden din');
  const verify = shown(play, 'button', 'Bekreft');
  await code.fill('000000');
  await verify.click();
  await see('Kunne ikke bekrefte informasjonen');
  await page.goBack();
  await see('E-post validering venter');
  await verify.click();
  await code.fill('123 456');
  await verify.click();
  await see('nora@ny.example');
  await page.getByText('E-post validering venter').waitFor({ state: 'detached' });
});

flow('after a log-out the next person sees nothing of the first', async (play) => {
  const { page, open, see, text } = play;
  await open();
  await logInAs(play, 'Nora');
  await openSettings(play, 'Kontaktinformasjon');
  await see('nora@fjellvikaas.example');
  await page.goBack();
  await shown(play, 'button', 'Logg ut').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Avbryt' }).click();
  await shown(play, 'button', 'Logg ut').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logg ut' }).click();
  await logInAs(play, 'Sander');

  const saved = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  assert.doesNotMatch(saved, /fjellvikaas/i);
  await openSettings(play, 'Kontaktinformasjon');
  await see('432 21 060');
  assert.doesNotMatch(await text(), /nora/i);
});
