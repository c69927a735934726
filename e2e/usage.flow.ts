import assert from 'node:assert/strict';
import { flow, type Play } from './flow';
import { logIn, seeTabs } from './logIn';
import { openScreen } from './openScreen';

const shown = ({ page }: Play, name: string | RegExp) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).last();

flow(
  'Usage: from a subscription down to whom it called',
  async (play) => {
    const { page, open, see } = play;
    await open();
    await logIn(page);
    await openScreen(page, 'SubscriptionOverview', { msisdn: '42130755' });
    for (const fact of [
      '699,-/md.',
      '1 290,80 kr',
      '61 GB brukt',
      '1 time 36 minutter 17 sekunder',
      '24 meldinger',
    ])
      await see(fact);

    await shown(play, /^Forbruk i /).click();
    for (const cost of ['39,80 kr', '0,00 kr', '1 251,00 kr']) await see(cost);
    await shown(play, 'Norge og EU').click();
    await see('Totalt i Norge og EU');
    // It leads on once the single calls are read.
    await page.getByRole('button', { name: /^Samtaler/ }).click();
    await shown(play, 'Vis navn fra kontaktene mine').click();
    await see('420 01 187 - Live Strand');
    const calls = await page.getByText(/^(420 01 187|431 10 264|445 20 931|490 18 822|427 70 345)/).count();
    assert.equal(calls, 14);
  },
  { permissionAnswer: 'granted' },
);

flow('Data purchase: for a country abroad, then for another, then for home', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  await openScreen(page, 'SubscriptionOverview', { msisdn: '42130822' });
  await shown(play, 'Kjøp datapakke').click();
  await see('Ekstra data i Sveits');
  await see('Bestill for 149,-');
  await see('Bestill for 399,-');

  await shown(play, 'Sveits').click();
  await page.getByRole('textbox', { name: 'Søk' }).fill('sver');
  await shown(play, 'Sverige').click();
  await see('Ekstra data i Sverige');
  await see('5 GB i EU');
  await page.getByRole('button', { name: 'Lukk' }).filter({ visible: true }).last().click();
  await see('Ekstra data i Norge og EU');
  await page.getByRole('button', { name: 'Tilbake' }).filter({ visible: true }).last().click();
  await see('Velkommen til Sveits!');
});

flow('Data purchase: a link leaves it to the customer for which number', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page, 'Arne Solbakkmyr');
  await open('/data-purchase/{msisdn}');
  await shown(play, '490 70 118').click();
  await see('Ekstra data i Norge og EU');
  await page.goBack();
  await seeTabs(page);
  await see(/^Hei|^God/);
});
