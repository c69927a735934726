import assert from 'node:assert/strict';
import { flow, type Play } from './flow';

const openCircle = ({ openScreen }: Play) => openScreen('CallCircleScreen', { msisdn: '4743221060' });

const ordersOf = ({ watchChanges }: Play) => watchChanges('/callcircle/orders');

flow('call circle: a number is added once, and one that fails stays in the field', async (play) => {
  const { button, fail, field, logIn, page, phone, see, seeNoMore } = play;
  await logIn('Sander Lyngmoen');
  await openCircle(play);
  const orders = ordersOf(play);
  await see('2/3 numre');
  const add = button('Legg til');
  await field('Telefonnummer').fill('432 21');
  assert.ok(await add.isDisabled());

  await field('Telefonnummer').fill('912 34 567');
  await add.click();
  await see('Ikke et Veltrum-nummer');
  await field('Telefonnummer').fill('+47 432 21 075');
  await seeNoMore('Ikke et Veltrum-nummer');

  await fail({ postChangeToCallCircle: { status: 503, once: true } });
  await add.click();
  await see(/postChangeToCallCircle fails/);
  await phone.set({ network: 'offline' });
  await see('Ingen internettforbindelse');
  await add.click();
  await page.getByText('Ingen internettforbindelse').nth(1).waitFor();
  await phone.set({ network: 'wifi' });
  assert.equal(await field('Telefonnummer').inputValue(), '+47 432 21 075');
  assert.equal(orders.length, 1);

  await fail({ createAValidationOfOrder: { delay: 500, once: true } });
  await add.dblclick();
  await see('3/3 numre');
  await see('432 21 075');
  await field('Telefonnummer').waitFor({ state: 'detached' });
  const change = { addNumbers: [{ msisdn: '43221075' }], removeNumbers: [] };
  assert.deepEqual(orders, [change, change]);
});

flow('call circle: a number makes room for another', async (play) => {
  const { fail, field, logIn, page, press, see } = play;
  await logIn('Sander Lyngmoen');
  await openCircle(play);
  const orders = ordersOf(play);
  await fail({ postChangeToCallCircle: { status: 503, once: true } });
  await press('432 21 072');
  await press('Bekreft sletting');
  await see('Feil');
  await press('Fortsett');

  await openCircle(play);
  await press('432 21 072');
  await press('Bekreft sletting', 2);
  await see('Ferdig');
  assert.equal(orders.length, 2);
  await press('Fortsett');
  await openCircle(play);
  await see('1/3 numre');
  await field('Telefonnummer').fill('43221076');
  await press('Legg til');
  await see('2/3 numre');
  await see('432 21 076');
  assert.equal(await page.getByText('432 21 072').count(), 0);
});

flow(
  'call circle: a contact’s number is taken over into the field',
  async (play) => {
    const { logIn, page, press, see } = play;
    await logIn('Sander Lyngmoen');
    await openCircle(play);
    await see('Mina Vik');
    await see(/432 21 071 kan fjernes/);
    await press('Legg til fra kontakter');
    await page.getByRole('button', { name: /Leo Dal/ }).click();
    await press('Legg til');
    await see('3/3 numre');
    await see('Leo Dal');
  },
  {
    permissions: { contacts: 'granted' },
    contacts: [
      { name: 'Mina Vik', firstName: 'Mina', lastName: 'Vik', phoneNumbers: ['+47 432 21 071'] },
      { name: 'Leo Dal', firstName: 'Leo', lastName: 'Dal', phoneNumbers: ['0047 43221078'] },
    ],
  },
);
