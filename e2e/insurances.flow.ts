import assert from 'node:assert/strict';
import { flow } from './flow';

const imei = '000000000004213';

flow(
  'Insurance: a phone’s insurance shows its details, and is changed once',
  async ({ acceptTerms, fail, logIn, openScreen, page, press, see, seeNoMore, watchChanges }) => {
    await logIn();
    const orders = watchChanges(`/insurance-subscriptions/${imei}`);
    await openScreen('InsuranceOverviewScreen', undefined);
    await see('79,-/md. i 2 måneder');
    await see('ID-tyveriforsikring');
    await press('Lysning Pro 9');
    await press('Se forsikringsbevis');
    await see(`IMEI ${imei}`);
    await page.goBack();
    await press('Bytt forsikring');
    await see('Kampanjepris');
    await press('Skjermforsikring');
    await press('Fortsett');
    await see('49,- kr/md.');
    await acceptTerms();
    await fail({ submitInsuranceProductChange: { status: 503, once: true } });
    await press('Bekreft kjøp', 2);
    await see('Vennligst prøv igjen senere');
    await press('Fortsett');
    await press('Fortsett');
    await acceptTerms();
    await press('Bekreft kjøp', 2);
    await see('Bestilling fullført');
    assert.deepEqual(orders, [{ newInsuranceProductId: 81011 }, { newInsuranceProductId: 81011 }]);

    await press('Fortsett');
    await seeNoMore('Mobilforsikring Pluss');
    await openScreen('DeviceOverviewScreen', { imei, msisdn: '4742130755' });
    await see('Skjermforsikring');
  },
);
