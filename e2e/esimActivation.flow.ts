import assert from 'node:assert/strict';
import { flow } from './flow';

flow(
  'eSIM: one of the list is installed on this phone, after a step-up',
  async ({ confirmWithBankId, fail, logIn, openScreen, page, phone, press, see, seeNoMore }) => {
    await logIn();
    await openScreen('AllSubscriptionSimsOverviewScreen', { msisdn: '4742130755' });
    await press('Ny telefon');
    await press('Aktiver eSIM');
    await press('Aktiver på denne enheten');
    await confirmWithBankId();

    await phone.set({ esim: { outcome: 'failed' } });
    await press('Aktiver på denne enheten');
    await press('Nedlastning');
    await see('eSIM kan ikke aktiveres på denne enheten');
    await press('Fortsett');

    await phone.set({ esim: { outcome: 'installed' } });
    await fail({ getESimActivationInfo_1: { status: 503, once: true } });
    await press('Aktiver på denne enheten');
    await press('Nedlastning', 2);
    await see('Bestilling fullført');
    await press('Fortsett');
    await page.setViewportSize({ width: 844, height: 390 });
    await press('Aktiver på en annen enhet');
    const code = page.locator('img[src^="data:image/png"]');
    await code.waitFor();
    // The other phone must see the whole code: this window has 270 px between the header and the tabs.
    assert.ok(((await code.boundingBox())?.height ?? Number.NaN) < 270);

    await openScreen('AllSubscriptionSimsOverviewScreen', { msisdn: '4742130755' });
    await see('Ny telefon');
    await seeNoMore('Ikke aktivert');
  },
);
