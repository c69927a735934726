import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './flow';

/**
 * Returns a function that waits until no request has been running for half a second. The browser's own "networkidle"
 * is reached only once for each page.
 */
function followRequests(page: Page) {
  let underWay = 0;
  let last = 0;
  const count = (change: number) => () => {
    underWay += change;
    last = Date.now();
  };
  page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));
  return async () => {
    while (underWay > 0 || Date.now() - last < 500) await page.waitForTimeout(50);
  };
}

/** On the card that shows first. */
const ownNumber = '421 30 755';

flow('front page: a family looks around', async ({ logIn, page, press, see, text }) => {
  await logIn();
  await see(ownNumber);
  await see('Du har 2 enheter med avtale');

  await press('Familie');
  await see(/421 30 811 - Jonas/);
  await page.getByText('Lyndaro', { exact: true }).first().click();
  await see('Administrer innhold');
  assert.doesNotMatch(await text(), /enheter med avtale/);

  await press('Mobil');
  await page.getByText(ownNumber).first().click();
  await page.waitForURL((address) => !address.pathname.endsWith('/overview'));
});

flow('front page: saved content shows at once, and nothing is asked twice', async ({ logIn, page, see }) => {
  const untilQuiet = followRequests(page);
  await logIn();
  await see('Du har 2 enheter med avtale');
  // The reloaded page would repeat requests that hadn't finished.
  await untilQuiet();
  // The cache is saved once a second.
  await page.waitForTimeout(1500);

  const requests: string[] = [];
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/api/**', async (route, request) => {
    if (request.method() === 'GET') requests.push(request.url());
    await isAnswered;
    await route.continue();
  });
  await page.reload();
  await see(ownNumber);
  await see('Du har 2 enheter med avtale');
  answer();

  const askedTwice = async () => {
    await untilQuiet();
    assert.ok(requests.length > 10);
    return requests.filter((url, index) => requests.indexOf(url) !== index);
  };
  assert.deepEqual(await askedTwice(), []);
  requests.length = 0;
  const refresh = page.getByRole('button', { name: 'Oppdater innholdet' });
  await refresh.press('Enter');
  // The button is disabled until every answer has arrived.
  await refresh.and(page.locator(':enabled')).waitFor();
  assert.deepEqual(await askedTwice(), []);
  assert.ok(requests.some((url) => url.includes('/usage?')));
});

// Answers that a customer doesn't have something must be saved too.
for (const [person, ownFigure] of [
  ['Sander', 'Saldo'],
  ['Amina', /GB gjenstår/],
  ['Arne', /GB gjenstår/],
  ['Mikkel', 'Nytt mobilabonnement'],
] as const) {
  flow(`front page: ${person} sees the saved card while no service answers`, async ({ logIn, page, see }) => {
    const untilQuiet = followRequests(page);
    await logIn(person);
    await see(ownFigure);
    await untilQuiet();
    // The cache is saved once a second.
    await page.waitForTimeout(1500);
    await page.route('**/api/**', () => {});
    await page.reload();
    await see(ownFigure);
  });
}

flow('front page: a dismissed card stays away', async ({ logIn, page, see, seeNoMore, text }) => {
  await logIn('Ingrid');
  await see('Aktiver pushvarsler');
  await page.getByRole('button', { name: 'Lukk' }).first().click();
  await seeNoMore('Aktiver pushvarsler');
  await page.reload();
  await see('426 50 340');
  await see('Lysning Enkel');
  assert.doesNotMatch(await text(), /Aktiver pushvarsler/);
});

flow('front page: a failing service affects only its own card, which asks it again', async (play) => {
  const { fail, logIn, open, press, see } = play;
  await open();
  const refused = { status: 400, errorCode: 77 };
  await fail({ findInsuranceSubscriptionsForLoggedInUser: refused, getHandsets: refused });
  await logIn();
  await see(ownNumber);
  await see('Du har 2 enheter med avtale');
  await see('Kunne ikke laste forsikringer');
  await see('Kunne ikke laste enheter');
  await fail({ findInsuranceSubscriptionsForLoggedInUser: null, getHandsets: null });
  await press('Prøv igjen');
  await see('Lysning Pro 9');
  await press('Prøv igjen');
  await see(/^Du har \d forsikringer/);
});

flow(
  'front page: numbers are asked for again, and never said to be none',
  async ({ fail, logIn, open, page, press, see, seeNoMore, text }) => {
    await open();
    await fail({ getMobileSubscriptions: { status: 400, errorCode: 77 } });
    await logIn();
    await see('Kunne ikke laste mobilabonnementet');

    await fail({ getMobileSubscriptions: null });
    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await page.route('**/mobile-subscription/v1/?*', async (route) => {
      await isAnswered;
      await route.continue();
    });
    await press('Prøv igjen');
    await seeNoMore('Kunne ikke laste mobilabonnementet');
    assert.doesNotMatch(await text(), /Ingen abonnement/);
    answer();
    await see(ownNumber);
  },
);

flow('front page: the tour waits beneath a page that a link opens', async (play) => {
  const { logIn, page, phone, press, see } = play;
  await logIn('Vidar');
  await press('Vis meg rundt');
  await press('Neste');
  await see('2 av 5');
  await phone.send({ type: 'link', url: 'dozezizuvar://faktura' });
  await see('Fant ingen fakturaer');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press('Bedrift');
  await page.goBack();
  await press('Neste');
  await see('3 av 5');
});

flow('front page: an introduction waits until the customer is back', async (play) => {
  const { fail, logIn, open, page, phone, see } = play;
  await open();
  await fail({ getConsumerSecurityStatus: { delay: 3000 } });
  const isKnown = page.waitForResponse((response) =>
    response.url().includes('/security-subscriptions/v1/status'),
  );
  await logIn('Tuva');
  await phone.send({ type: 'link', url: 'dozezizuvar://faktura' });
  await see('Fant ingen fakturaer');
  await isKnown;
  // Leaves the introduction the time to open, which it mustn't do here.
  await page.waitForTimeout(1000);
  assert.match(page.url(), /faktura$/);
  await page.goBack();
  await see('Velkommen til Glenvo');
});
