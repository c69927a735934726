import { flow } from './flow';

type Step = [press: string | RegExp, title: string];

/** Paths from the front page: what is pressed, and the title that then has the focus. */
const paths: Step[][] = [
  [
    ['Innstillinger', 'Innstillinger'],
    [/^Appinstillinger/, 'Appinstillinger'],
  ],
  [
    [/^421 30 755/, 'Mobilabonnement'],
    [/^Bestill nytt SIM-kort/, 'Bestill SIM-kort'],
    [/^Tvilling-SIM/, 'Bestill SIM-kort'],
  ],
  [
    ['Forbruk', 'Forbruk'],
    [/^Norge og EU/, 'Norge og EU'],
  ],
  [
    [/^Forsikringer/, 'Forsikringer'],
    [/^Lysning/, 'Forsikringsdetaljer'],
  ],
];
const toPostponement: Step[] = [
  [/^Mobil Forfallsdato 10/, 'Fakturadetaljer'],
  ['Utsett betaling', 'Utsett betaling'],
];

flow('focus: each new screen starts on its title, and Back returns to what was pressed', async (play) => {
  const { button, logIn, page } = play;
  const seeFocusOnTitle = (title: string) => page.locator('h1:focus', { hasText: title }).waitFor();
  const seeFocusOn = (name: Step[0]) => button(name).and(page.locator(':focus')).waitFor();
  const walk = async (steps: Step[]) => {
    for (const [name, title] of steps) {
      await button(name).press('Enter');
      await seeFocusOnTitle(title);
    }
  };

  await logIn('Nora');
  for (const path of paths) {
    await walk(path);
    for (const [name] of [...path].reverse()) {
      await button('Tilbake').press('Enter');
      await seeFocusOn(name);
    }
  }

  await button('Innstillinger').press('Enter');
  await button('Logg ut').press('Enter');
  await page.getByRole('alertdialog').press('Escape');
  await seeFocusOn('Logg ut');

  await page.getByRole('tab', { name: /Faktura/ }).press('Enter');
  await walk(toPostponement);
  await button('Utsett').press('Enter');
  await seeFocusOnTitle('Fullført');
});
