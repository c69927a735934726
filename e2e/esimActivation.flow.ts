import { flow } from './flow';

flow(
  'eSIM: one of the list is installed on this phone, after a step-up',
  async ({ confirmWithBankId, fail, logIn, openScreen, page, phone, press, see, seeNoMore }) => {
    await logIn();
    await openScreen('AllSubscriptionSimsOverviewScreen', { msisdn: '42130755' });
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
    await press('Aktiver på en annen enhet');
    await page.locator('img[src^="data:image/png"]').waitFor();

    await openScreen('AllSubscriptionSimsOverviewScreen', { msisdn: '42130755' });
    await see('Ny telefon');
    await seeNoMore('Ikke aktivert');
  },
);
