import assert from 'node:assert/strict';
import { flow } from './flow';

flow(
  'Devices: a phone shows its PUK code and agreement, and is exchanged on the web',
  async ({ logIn, openScreen, page, press, see, text }) => {
    await logIn();
    await openScreen('DeviceOverviewScreen', { imei: '000000000004213', msisdn: '4742130755' });
    await see('PUK1');
    const [, code = ''] = /PUK1\s+(\d{8})/.exec(await text()) ?? [];
    await press(code);
    await see('PUK1-kode kopiert');
    await press('DUVO');
    await see('429,-/md.');
    await see('14 av 24 avdrag');
    const website = page.waitForEvent('popup');
    await press('DUVO nå');
    assert.match((await website).url(), /imei=000000000004213/);

    await openScreen('DeviceOverviewScreen', { imei: '000000000004215', msisdn: '4742130811' });
    await see('Du har ikke tilgang til denne PUK-koden');
  },
);

flow('Devices: an employee sees what the employer covers', async ({ logIn, openScreen, press, see }) => {
  await logIn('Amina');
  await openScreen('DeviceOverviewScreen', { imei: '000000000004418', msisdn: '4744180230' });
  await press('Utstyr fra Nordhamn Skipsverksted AS');
  await see('9 000,- kr dekket (1 210,- kr gjenstår)');
});
