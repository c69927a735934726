import assert from 'node:assert/strict';
import { flow } from './flow';
import type { Play } from './makePlay';

const rightAnswers = [
  'Åpner appen til transportøren selv',
  'veltrum.example/pakke',
  'Ringer banken og sperrer kortet',
];

async function answer({ press, see }: Play, answers: string[]) {
  for (const [index, text] of answers.entries()) {
    await see(`Spørsmål ${index + 1} av ${answers.length}`);
    await press(text);
  }
}

flow('security quiz: the streak grows once all answers are right', async (play) => {
  const { logIn, open, page, press, see } = play;
  await logIn('Amina');
  await open('/security');
  await press('Kom i gang');
  await press('Neste');
  await press('Neste');
  await press('Kom i gang');
  await see('Din streak');
  await press('Falske fakturaer i innboksen');
  await press('Ta Lirvo-quizen');
  await see('Spørsmål 1 av 3');
  await page.goBack();
  await see('Vil du avslutte quizen?');
  await press('Bli');
  await answer(play, ['Trykker på lenken', ...rightAnswers.slice(1)]);
  await see('Oops – nesten!');
  await see('2 av 3 rett');
  await press('Prøv igjen');
  await answer(play, rightAnswers);
  await see('Bravo!');
  await see('4');
  await page.reload();
  await see('Bravo!');
  await press('Lukk');
  await open('/security');
  await see('4');
});

flow('security messages: all of them, a page at a time', async ({ logIn, open, page, press, see }) => {
  await logIn('Amina');
  const pages: string[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/v1/messages') && searchParams.get('sizePerPage') === '10')
      pages.push(searchParams.get('page') ?? '');
  });
  await open('/security/lirvo/44180230');
  await press('Alle meldinger');
  await see('Falske fakturaer i innboksen');
  await page.getByText('Minnepinnen på gulvet').scrollIntoViewIfNeeded();
  await page.getByText('Velkommen til trygg jobbhverdag').scrollIntoViewIfNeeded();
  await see('Velkommen til trygg jobbhverdag');
  await page.waitForLoadState('networkidle');
  assert.deepEqual(pages, ['0', '1']);
});

flow('scam articles: from one to all and back', async ({ logIn, open, page, press, see }) => {
  await logIn();
  await open('/security');
  await press('Falske meldinger om pakker');
  await press('Se tidligere artikler');
  await see('Skattepenger du må «bekrefte»');
  const archive = page.url();
  await page
    .getByRole('button', { name: /^Les, / })
    .first()
    .click();
  await see('hvordan du kjenner igjen svindel');
  await press('Se tidligere artikler');
  await page.waitForURL(archive);
});

flow(
  'fraud insurance: bought, explained once delivered, and offered for cancelling',
  async ({ acceptTerms, button, logIn, open, page, press, see }) => {
    await logIn('Sander');
    await open('/security');
    await press('Bestill 39,-/md.');
    await press('Fortsett');
    await acceptTerms();
    await press('Bekreft kjøp');
    await see(/Vi har nå mottatt bestillingen/);

    const card = button(/^Zovoreruvavuroruv/);
    while (!(await card.isVisible())) {
      await open('/security');
      await see('Dine tjenester');
      await page.waitForLoadState('networkidle');
    }
    await card.click();
    await press('Juridisk rådgivning');
    await press('Si opp Svindelforsikring');
    await see('Si opp');
  },
);
