import assert from 'node:assert/strict';
import { flow, type Play } from './flow';

async function openSettings({ press }: Play, entry?: string) {
  await press('Innstillinger');
  if (entry) await press(entry);
}

flow('the chosen language and colours show at once and stay', async (play) => {
  const { logIn, page, press, see } = play;
  await logIn('Nora');
  await openSettings(play, 'Appinstillinger');
  const title = page.getByText('Tema', { exact: true });
  const colour = () => title.evaluate((element) => getComputedStyle(element).color);
  const inLight = await colour();
  await press('Mørkt');
  await page.getByRole('radio', { name: 'Mørkt' }).and(page.locator('[aria-checked=true]')).waitFor();
  assert.notEqual(await colour(), inLight);

  await press('English');
  await see('App settings');
  await page.locator('html[lang=en]').waitFor();
  await page.reload();
  for (const name of ['Dark', 'English'])
    await page.getByRole('radio', { name: name }).and(page.locator('[aria-checked=true]')).waitFor();
});

flow('a changed e-mail address is confirmed by a code, also later', async (play) => {
  const { button, field, logIn, page, press, see, seeNoMore } = play;
  await logIn('Nora');
  await openSettings(play, 'Kontaktinformasjon');
  await see('nora@fjellvikaas.example');
  await page
    .getByRole('button', { name: /^Endre, / })
    .nth(1)
    .click();
  assert.ok(await button('Lagre').isDisabled());
  await field('E-post').fill('nora@ny.example');
  await press('Lagre');

  const code = field('Bekreftelseskoden din');
  await code.fill('000000');
  await press('Bekreft');
  await see('Kunne ikke bekrefte informasjonen');
  await page.goBack();
  await see('E-post validering venter');
  await press('Bekreft');
  await code.fill('123 456');
  await press('Bekreft');
  await see('nora@ny.example');
  await seeNoMore('E-post validering venter');
});

flow('after a log-out the next person sees nothing of the first', async (play) => {
  const { logIn, page, press, see, text } = play;
  await logIn('Nora');
  await openSettings(play, 'Kontaktinformasjon');
  await see('nora@fjellvikaas.example');
  await page.goBack();
  await press('Logg ut');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Avbryt' }).click();
  await press('Logg ut');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logg ut' }).click();
  await logIn('Sander');

  const saved = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  assert.doesNotMatch(saved, /fjellvikaas/i);
  await openSettings(play, 'Kontaktinformasjon');
  await see('432 21 060');
  assert.doesNotMatch(await text(), /nora/i);
});
