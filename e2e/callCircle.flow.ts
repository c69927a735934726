import assert from 'node:assert/strict';
import { flow, type Play } from './flow';
import { logIn } from './logIn';
import { openScreen } from './openScreen';

const button = ({ page }: Play, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const field = ({ page }: Play) =>
  page.getByRole('textbox', { name: 'Telefonnummer' }).filter({ visible: true });
const number = ({ page }: Play, text: string) => page.getByText(text).filter({ visible: true }).last();

const openCircle = ({ page }: Play) => openScreen(page, 'CallCircleScreen', { msisdn: '43221060' });
const fail = ({ page }: Play, faults: Record<string, object>) =>
  page.request.patch('/operator/faults', { data: faults });

/** The orders that go out, not what is only validated. */
function watchOrders({ page }: Play) {
  const sent: unknown[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('/callcircle/orders'))
      sent.push(request.postDataJSON());
  });
  return sent;
}

flow('call circle: a number is added once, and one that fails stays in the field', async (play) => {
  const { page, phone, open, see } = play;
  await open();
  await logIn(page, 'Sander Lyngmoen');
  await openCircle(play);
  const orders = watchOrders(play);
  await see('2/3 numre');
  const add = button(play, 'Legg til');
  await field(play).fill('432 21');
  assert.ok(await add.isDisabled());

  await field(play).fill('912 34 567');
  await add.click();
  await see('Ikke et Veltrum-nummer');
  await field(play).fill('+47 432 21 075');
  await page.getByText('Ikke et Veltrum-nummer').waitFor({ state: 'detached' });

  await fail(play, { postChangeToCallCircle: { status: 503, once: true } });
  await add.click();
  await see(/postChangeToCallCircle fails/);
  await phone.set({ network: 'offline' });
  await see('Ingen internettforbindelse');
  await add.click();
  await page.getByText('Ingen internettforbindelse').nth(1).waitFor();
  await phone.set({ network: 'wifi' });
  assert.equal(await field(play).inputValue(), '+47 432 21 075');
  assert.equal(orders.length, 1);

  await fail(play, { createAValidationOfOrder: { delay: 500, once: true } });
  await add.dblclick();
  await see('3/3 numre');
  await number(play, '432 21 075').waitFor();
  await field(play).waitFor({ state: 'detached' });
  const change = { addNumbers: [{ msisdn: '43221075' }], removeNumbers: [] };
  assert.deepEqual(orders, [change, change]);
});

flow('call circle: a number makes room for another', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page, 'Sander Lyngmoen');
  await openCircle(play);
  const orders = watchOrders(play);
  await fail(play, { postChangeToCallCircle: { status: 503, once: true } });
  await number(play, '432 21 072').click();
  await button(play, 'Bekreft sletting').click();
  await see('Feil');
  await button(play, 'Fortsett').click();

  await openCircle(play);
  await number(play, '432 21 072').click();
  await button(play, 'Bekreft sletting').dblclick();
  await see('Ferdig');
  assert.equal(orders.length, 2);
  await button(play, 'Fortsett').click();
  await openCircle(play);
  await see('1/3 numre');
  await field(play).fill('43221076');
  await button(play, 'Legg til').click();
  await see('2/3 numre');
  await number(play, '432 21 076').waitFor();
  assert.equal(await page.getByText('432 21 072').count(), 0);
});

flow(
  'call circle: a contact’s number is taken over into the field',
  async (play) => {
    const { page, open, see } = play;
    await open();
    await logIn(page, 'Sander Lyngmoen');
    await openCircle(play);
    await see('Mina Vik');
    await see(/432 21 071 kan fjernes/);
    await button(play, 'Legg til fra kontakter').click();
    await page.getByRole('button', { name: /Leo Dal/ }).click();
    await button(play, 'Legg til').click();
    await see('3/3 numre');
    await see('Leo Dal');
  },
  {
    permissions: { contacts: 'granted' },
    contacts: [
      {
        id: '1',
        name: 'Mina Vik',
        firstName: 'Mina',
        lastName: 'Vik',
        phoneNumbers: ['+47 432 21 071'],
        emails: [],
      },
      {
        id: '2',
        name: 'Leo Dal',
        firstName: 'Leo',
        lastName: 'Dal',
        phoneNumbers: ['0047 43221078'],
        emails: [],
      },
    ],
  },
);
