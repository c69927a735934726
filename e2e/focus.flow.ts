import type { Locator } from 'playwright-core';
import type { RouteName } from '@/framework/navigation/types';
import { flow, type Play } from './flow';
import { openVisited } from './screenVisits';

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
  [/^Mobil Forfallsdato .*1\s489,00/, 'Fakturadetaljer'],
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
  await page.getByRole('alertdialog').and(page.locator(':focus')).press('Escape');
  await seeFocusOn('Logg ut');

  await page.getByRole('tab', { name: /Faktura/ }).press(' ');
  await walk(toPostponement);
  // Unlike `click`, `press` doesn't wait until the fee is loaded and the button enabled.
  await button('Utsett')
    .and(page.getByRole('button', { disabled: false }))
    .press('Enter');
  await seeFocusOnTitle('Fullført');
});

interface Act {
  on: RouteName;
  act: (play: Play) => Promise<unknown>;
  /** What has the focus when all has settled. */
  focused: (play: Play) => Locator;
}
const title =
  (name: string): Act['focused'] =>
  ({ page }) =>
    page.getByRole('heading', { name, level: 1 });

const acts: Act[] = [
  // The pressed element disappears.
  {
    on: 'PersonalOverview',
    act: ({ button }) => button('Lukk, Quelta').press('Enter'),
    focused: title('Hjem'),
  },
  {
    on: 'CountryPickerScreen',
    act: ({ button }) => button('Prøv igjen').press('Enter'),
    focused: title('Velg land'),
  },
  // The element stays, but is disabled for now.
  {
    on: 'VoiceMailSettingsScreen',
    act: ({ page }) => page.getByRole('radio', { name: 'English' }).press(' '),
    focused: ({ page }) => page.getByRole('radio', { name: 'English', checked: true }),
  },
  {
    on: 'TransferPhoneNumberScreen',
    act: async ({ page, see }) => {
      await page.getByRole('textbox').last().pressSequentially('91234569');
      await see('For mange forsøk');
    },
    focused: ({ page }) => page.getByRole('textbox').last(),
  },
];

flow('focus: whoever presses or types keeps a place on the page', async (play) => {
  await play.logIn('Nora');
  await play.fail({ getAllCountries: { status: 400, once: true } });
  for (const { on, act, focused } of acts) {
    await openVisited(play, on);
    await act(play);
    await play.page.waitForLoadState('networkidle');
    await focused(play).and(play.page.locator(':focus')).waitFor();
  }
});
