import assert from 'node:assert/strict';
import { flow } from './flow';
import { seeTabs } from './logIn';

flow(
  'Usage: from a subscription down to whom it called',
  async ({ logIn, openScreen, page, press, see }) => {
    await logIn();
    await openScreen('SubscriptionOverview', { msisdn: '4742130755' });
    for (const fact of [
      '699,-/md.',
      '1 290,80 kr',
      '61 GB brukt',
      '1 time 36 minutter 17 sekunder',
      '24 meldinger',
    ])
      await see(fact);

    await press(/^Forbruk i /);
    for (const cost of ['39,80 kr', '0,00 kr', '1 251,00 kr']) await see(cost);
    await press('Norge og EU');
    await see('Totalt i Norge og EU');
    // The card can be pressed once the single calls are read.
    await page.getByRole('button', { name: /^Samtaler/ }).click();
    await press('Vis navn fra kontaktene mine');
    await see('420 01 187 - Live Strand');
    const calls = await page.getByText(/^(420 01 187|431 10 264|445 20 931|490 18 822|427 70 345)/).count();
    assert.equal(calls, 14);
  },
  { permissionAnswer: 'granted' },
);

flow(
  'Usage: data abroad isn’t taken off the quota at home, on no page',
  async ({ logIn, openScreen, press, see }) => {
    await logIn();
    await openScreen('SubscriptionOverview', { msisdn: '4742130822' });
    await see('410 MB gjenstår');
    await press(/^Forbruk i /);
    await press('Norge og EU');
    await see('Totalt i Norge og EU');
    await see('410 MB gjenstår');
  },
);

flow(
  'Data purchase: for a country abroad, then for another, then for home',
  async ({ field, logIn, openScreen, press, see }) => {
    await logIn();
    await openScreen('SubscriptionOverview', { msisdn: '4742130822' });
    await press('Kjøp datapakke');
    await see('Ekstra data for Sveits');
    await see('Bestill for 149,-');
    await see('Bestill for 399,-');

    await press('Sveits');
    await field('Søk').fill('sver');
    await press('Sverige');
    await see('Ekstra data for Sverige');
    await see('5 GB i EU');
    await press('Lukk');
    await see('Ekstra data i Norge og EU');
    await press('Tilbake');
    await see('Velkommen til Sveits!');
  },
);

flow(
  'Data purchase: a link leaves it to the customer for which number',
  async ({ logIn, open, page, press, see }) => {
    await logIn('Arne Solbakkmyr');
    await open('/data-purchase/{msisdn}');
    await press('490 70 118');
    await see('Ekstra data i Norge og EU');
    await page.goBack();
    await seeTabs(page);
    await see(/^Hei|^God/);
  },
);
