import assert from 'node:assert/strict';
import type { DeliveredMessage } from '@/platform/types';
import { flow, type Play } from './flow';
import { declineTour, loginButton, logOut } from './logIn';

const allowed = { permissions: { notifications: 'granted' } } as const;
const invoice = 'dozezizuvar://faktura';

/** With options the app shows the message itself; without them only the system does, while the app is away. */
const message = (title: string, url: string, options?: object): DeliveredMessage => ({
  messageId: title,
  sentTime: Date.now(),
  notification: options ? undefined : { title, body: 'Trykk her' },
  data: {
    url,
    requestReference: `ref ${title}`,
    ...(options && { quite: 'false', notifee_options: JSON.stringify({ title, ...options }) }),
  },
});

const banner = ({ page }: Play, title: string) =>
  page.getByRole('status').getByRole('button', { name: title });
const stored = ({ page }: Play): Promise<{ originalMessageId: string; read: boolean }[]> =>
  page.evaluate(() => JSON.parse(localStorage['store:remoteMessages'] ?? '[]'));
const bell = ({ page }: Play) => page.getByRole('button', { name: 'Meldinger' });

flow(
  'push: a tapped message leads to its place, whether the app was open, in the background or closed',
  async (play) => {
    const { logIn, page, phone } = play;
    await logIn();
    await phone.send({ type: 'push', message: message('Åpen', invoice, {}), appState: 'open' });
    await banner(play, 'Åpen').click();
    await page.waitForURL('**/faktura');

    for (const [title, options] of [
      ['Systemets', undefined],
      ['Appens', {}],
    ] as const) {
      await page.goBack();
      await bell(play).waitFor();
      await phone.send({
        type: 'push',
        message: message(title, 'dozezizuvar://inbox', options),
        appState: 'background',
      });
      await banner(play, title).click();
      await page.waitForURL('**/inbox');
    }

    await phone.send({ type: 'push', message: message('Lukket', invoice), appState: 'closed' });
    await banner(play, 'Lukket').click();
    await page.waitForURL('**/faktura');
    const ids = (await stored(play)).map(({ originalMessageId }) => originalMessageId);
    assert.deepEqual(ids, ['Åpen', 'Systemets', 'Appens', 'Lukket']);
  },
  allowed,
);

flow(
  'push: messages are read by leaving the inbox, and removed; each customer sees only their own',
  async (play) => {
    const { logIn, page, phone, see, seeNoMore, text } = play;
    await logIn();
    for (const title of ['Første', 'Andre', 'Tredje'])
      await phone.send({ type: 'push', message: message(title, invoice), appState: 'open' });
    await page.waitForFunction(() => JSON.parse(localStorage['store:remoteMessages'] ?? '[]').length === 3);
    await bell(play).click();
    await see('Tredje');
    await page.getByRole('button', { name: 'Lukk' }).first().click();
    await seeNoMore('Tredje');
    await page.goBack();
    await page.waitForFunction(() =>
      JSON.parse(localStorage['store:remoteMessages']).every(({ read }: { read: boolean }) => read),
    );

    await logOut(page);
    await logIn('Mikkel Strandlien');
    await declineTour(page);
    await bell(play).click();
    await see('Ingen abonnementer?');
    assert.ok(!(await text()).includes('Andre'));
    await page.goBack();
    await logOut(page);
    await logIn();
    await bell(play).click();
    await see('Andre');
  },
  allowed,
);

flow(
  'push: a message tapped while logged out leads to its place after the login',
  async (play) => {
    const { logIn, page, phone } = play;
    await logIn();
    await logOut(page);
    await loginButton(page).waitFor();
    await phone.send({ type: 'push', message: message('Sen', invoice), appState: 'background' });
    await banner(play, 'Sen').click();
    await logIn();
    await page.waitForURL('**/faktura');
  },
  allowed,
);

flow('push: a user who hasn’t been asked turns messages on from the inbox', async (play) => {
  const { logIn, page, press, see } = play;
  await logIn();
  await bell(play).click();
  await press('Aktiver pushvarsler');
  await press('Tillat');
  await see('Ingen meldinger');
  await page.waitForFunction(() => localStorage['preference:messagingDeviceToken']);
});
