import assert from 'node:assert/strict';
import { flow } from './flow';

flow(
  'monitoring: new breaches go to the archive, then a change of credit is dismissed',
  async ({ button, logIn, open, page, press, see, seeNoMore, watchChanges }) => {
    await logIn();
    const archived = watchChanges('/leaks/acknowledge');
    await open('/security');
    await see('Sikkerhetsbrudd!');
    await press('Se mer');
    await see('turforum.example');
    await see('norafjell');
    await press('Flytt alle til arkivet');
    await press('Arkiver');
    await see('Alle sikkerhetsbrudd er arkivert');
    assert.deepEqual(archived, [{ matchIds: ['match-turforum.example'], isRead: true }]);
    await press('Lukk');
    await press('Se eldre sikkerhetsbrudd');
    await press('turforum.example');
    await see('norafjell');

    await open('/security');
    await see('Ny hendelse');
    await press('Se mer');
    await see('Kredittramme: 125 000,- kr');
    await see('Endring i kreditt oppdaget');
    await button('Lukk').click();
    await seeNoMore('Endring i kreditt oppdaget');
    await page.goBack();
    await see('Beskyttet');
  },
);

flow(
  'monitoring: an e-mail address is added and verified, then the consent to credit monitoring is given and withdrawn',
  async ({ confirmWithBankId, field, logIn, open, page, press, see }) => {
    await logIn('Tuva');
    await open('/security');
    await see('0 av 2 steg fullført');
    await page.getByText('Aktivering gjenstår').first().click();
    await field('Legg til e-postadresse').fill('tuva@myrvangseter.example');
    await press('Legg til e-post');
    await press('Skriv inn koden manuelt');
    await field('Bekreftelseskode').fill('000000');
    await press('Bekreft e-post');
    await see('Ugyldig eller utløpt kode');
    await field('Bekreftelseskode').fill('123456');
    await press('Bekreft e-post');
    await see('E-post registrert');
    await press('Lukk');
    await see('1/5 e-postadresser er lagt til');
    await page.goBack();
    await see('1 av 2 steg fullført');

    await press('Aktivering gjenstår');
    await press('Aktiver');
    await confirmWithBankId();
    await press('Jeg samtykker');
    await press('Bekreft');
    await see(
      'Vi varsler deg når kreditt tas opp eller en kredittramme økes i ditt navn. I appen ser du kreditten du har nå.',
    );
    await press('Se oversikt');
    await press('Trekk tilbake samtykke');
    await press('Jeg vil trekke tilbake samtykket.');
    await press('Trekk tilbake samtykke');
    await press('Lukk');
    await press('Dossmar');
    await see('Hva er Norsk Gjeldsinformasjon AS?');
  },
);
