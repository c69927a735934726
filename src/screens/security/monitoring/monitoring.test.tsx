import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { aal3 } from '@/access/acrValues';
import { getGetDebtInformationQueryKey } from '@/api-client';
import { clearAfterLogin } from '@/core/atLoginEnd';
import type { AuthRecord } from '@/core/preferences/schema';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { fill, isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, refuse } from '@/screens/shared/testing/serveAnswers';
import { DossmarOverviewScreen } from './DossmarOverviewScreen';
import { DossmarRevokeConsentScreen } from './DossmarRevokeConsentScreen';
import { LukamoAddMonitoredEmailScreen } from './LukamoAddMonitoredEmailScreen';
import { LukamoEmailVerificationCodeEntryScreen } from './LukamoEmailVerificationCodeEntryScreen';
import { LukamoManageEmailAddressesScreen } from './LukamoManageEmailAddressesScreen';
import { LukamoNewBreachesOverviewScreen } from './LukamoNewBreachesOverviewScreen';
import { LukamoOverviewScreen } from './LukamoOverviewScreen';

const service = '/ru-ruriv/v1/self-service';
const email = { id: '1', type: 'Email', text: 'a@b.example', matchIds: ['m1', 'm2'] };
const user = { id: '2', type: 'Username', text: 'anna', matchIds: ['m2'] };
const noLeaks = { assets: [], domains: [] };
const breached = {
  assets: [email, user],
  domains: [
    { sourceId: 'shop', siteName: 'Shop', description: 'Lost it', matchIds: ['m1'], assetIndexes: [0, 9] },
    { sourceId: 'list-7', description: 'Sold it', matchIds: ['m2'], assetIndexes: [1] },
    { sourceId: 'empty', siteName: 'Nothing lost', matchIds: [], assetIndexes: [] },
  ],
};

describe('leaks', () => {
  const noBreaches: Answers = {
    [`GET ${service}/leaks`]: noLeaks,
    [`GET ${service}/leaks/domain`]: noLeaks,
    [`GET ${service}/assets`]: [{ type: 'Email', text: 'a@b.example', verified: true }],
    [`GET ${service}/status`]: { hasUnverifiedAssets: false },
  };
  test.each([
    ['all was read', `GET ${service}/status`, true],
    ['the leaks could not be read', `GET ${service}/leaks`, false],
    ['the new breaches could not be read', `GET ${service}/leaks/domain`, false],
    ['no address is known', `GET ${service}/assets`, false],
  ])('"No security breaches" when %s: %s missing', async (_, missing, isShown) => {
    const { [missing as keyof Answers]: __, ...answers } = noBreaches;
    const { requests, show } = makeTestApp(answers);
    show(LukamoOverviewScreen);
    await waitFor(() => expect(requests.length).toBeGreaterThanOrEqual(5));
    await act(async () => {});
    if (isShown) await screen.findByText('No security breaches');
    else expect(screen.queryByText('No security breaches')).toBeNull();
  });

  test.each([
    ['without leaks', noLeaks],
    ['with a leak that may be new', breached],
  ])('"No security breaches" gives way to an error when a refresh fails, %s', async (_, leaks) => {
    const app = makeTestApp({ ...noBreaches });
    app.show(LukamoOverviewScreen);
    await screen.findByText('No security breaches');
    app.answers[`GET ${service}/leaks`] = leaks;
    app.answers[`GET ${service}/leaks/domain`] = undefined;
    fireEvent.click(screen.getByText('Refresh the content'));
    await screen.findByText('Try again');
    expect(screen.queryByText('No security breaches')).toBeNull();
  });

  test.each([
    ['nothing has leaked', noLeaks, 'FeedbackScreen'],
    ['a leak is new', breached, 'LukamoArchivedBreachesScreen'],
  ])('older breaches when %s', async (_, leaks, place) => {
    const app = makeTestApp({ ...noBreaches, [`GET ${service}/leaks`]: leaks });
    app.show(LukamoOverviewScreen);
    await waitFor(() => expect(app.requests).toHaveLength(5));
    await waitFor(() => expect(app.client.isFetching()).toBe(0));
    await press('View older security breaches');
    expect(app.visits.map(([name]) => name)).toEqual([place]);
  });

  test('without new breaches the page says so', async () => {
    const app = makeTestApp({ [`GET ${service}/leaks/domain`]: noLeaks });
    app.show(LukamoNewBreachesOverviewScreen);
    await screen.findByText('No new alerts');
    expect(screen.queryByText(/We have detected/)).toBeNull();
    expect(screen.queryByText('Move all to archive')).toBeNull();
  });

  test('a failed refresh of new breaches is told beside those that are known', async () => {
    const app = makeTestApp({ [`GET ${service}/leaks/domain`]: breached });
    app.show(LukamoNewBreachesOverviewScreen);
    await screen.findByText('Shop');
    app.answers[`GET ${service}/leaks/domain`] = undefined;
    await comeBackAfter(2);
    await screen.findByText('Try again');
    screen.getByText('Shop');
  });

  test('a failed read of the addresses is not shown as "no addresses"', async () => {
    const { [`GET ${service}/assets`]: _, ...answers } = noBreaches;
    makeTestApp(answers).show(LukamoOverviewScreen);
    await screen.findByText('Try again');
  });

  test('a developer finds the details of a failed read', async () => {
    const refusal = refuse(403, { httpMessage: 'Forbidden' });
    const { preferences, show, visits } = makeTestApp({ ...noBreaches, [`GET ${service}/leaks`]: refusal });
    preferences.set('_devMode', true);
    show(LukamoOverviewScreen);
    await press('Read more');
    const errorInfo = { description: 'Refused', errorMessage: 'Forbidden', apiError: { method: 'GET' } };
    expect(visits).toMatchObject([['ErrorDetailsScreen', { errorInfo }]]);
  });

  const { [`GET ${service}/assets`]: _, ...leaksAlone } = noBreaches;
  test.each([
    ['nothing', {}],
    ['only the leaks', leaksAlone],
  ])('after an outage that left %s, one more try reads the whole page', async (_, left) => {
    const { answers, show } = makeTestApp(left);
    show(LukamoOverviewScreen);
    await screen.findByText('Try again');
    Object.assign(answers, noBreaches, { [`GET ${service}/status`]: { hasUnverifiedAssets: true } });
    await press('Try again');
    await screen.findByText(/^Remember/);
    await screen.findByText('No security breaches');
  });

  test('parts of passwords are counted only where their number is known', async () => {
    const assets = [{ type: 'PasswordComponent', text: '2' }, { type: 'PasswordComponent' }];
    makeTestApp({ ...noBreaches, [`GET ${service}/leaks`]: { assets } }).show(LukamoOverviewScreen);
    expect(await screen.findAllByText('Password components')).toHaveLength(2);
    expect(screen.getByText(/^We have found/).textContent).toBe('We have found 2 password components');
  });

  test('a leaked date of birth shows on both pages', async () => {
    const assets = [{ type: 'BirthDate', text: '1961-05-17' }];
    const domains = [{ sourceId: 'shop', matchIds: ['m1'], assetIndexes: [0] }];
    const app = makeTestApp({
      ...noBreaches,
      [`GET ${service}/leaks`]: { assets },
      [`GET ${service}/leaks/domain`]: { assets, domains },
    });
    const { unmount } = app.show(LukamoOverviewScreen);
    await screen.findByText('1961-05-17');
    unmount();
    app.show(LukamoNewBreachesOverviewScreen);
    await screen.findByText('1961-05-17');
  });

  const site = { sourceId: 'forum', siteName: 'Forum', matchIds: ['m3'] };
  test.each([
    ['with empty lists', { assets: [], domains: [{ ...site, assetIndexes: [] }] }],
    ['without lists', { domains: [site] }],
  ])('a site that lost nobody knows what is told, too: %s', async (_, leaks) => {
    const app = makeTestApp({
      ...noBreaches,
      [`GET ${service}/leaks/domain`]: leaks,
      [`PUT ${service}/leaks/acknowledge`]: {},
    });
    const { unmount } = app.show(LukamoOverviewScreen);
    await press('See more');
    expect(app.visits.splice(0)).toEqual([['LukamoNewBreachesOverviewScreen']]);
    expect(screen.queryByText('No security breaches')).toBeNull();
    unmount();
    app.show(LukamoNewBreachesOverviewScreen);
    await screen.findByText('Forum');
    expect(screen.queryByText('No new alerts')).toBeNull();
    await press('Move all to archive');
    fireEvent.click(screen.getByText('Archive'));
    await waitFor(() => expect(app.writes).toHaveLength(1));
    expect(app.writes).toEqual([[`PUT ${service}/leaks/acknowledge`, { matchIds: ['m3'], isRead: true }]]);
  });

  test('archiving new breaches sends each match once; invalid asset indexes are ignored', async () => {
    const { show, visits, writes } = makeTestApp({
      [`GET ${service}/leaks/domain`]: breached,
      [`PUT ${service}/leaks/acknowledge`]: {},
    });
    show(LukamoNewBreachesOverviewScreen);
    await screen.findByText('Shop');
    screen.getByText('list-7');
    expect(screen.queryByText('Nothing lost')).toBeNull();
    await press('Move all to archive');
    fireEvent.click(screen.getByText('Archive'));
    await waitFor(() => expect(visits).toMatchObject([['FeedbackScreen', { status: 'success' }]]));
    expect(writes).toEqual([[`PUT ${service}/leaks/acknowledge`, { matchIds: ['m1', 'm2'], isRead: true }]]);
  });
});

describe('addresses', () => {
  test('an unread limit is not shown as 0, and is read again with the page', async () => {
    const app = makeTestApp({ [`GET ${service}/assets`]: [] });
    app.show(LukamoManageEmailAddressesScreen);
    await screen.findByText('Try again');
    expect(screen.queryByText(/\/0|up to 0/)).toBeNull();
    app.answers[`GET ${service}/features`] = [{ name: 'ASSETS', items: ['EMAIL'], maxQuantity: 5 }];
    fireEvent.click(screen.getByText('Refresh the content'));
    await screen.findByText(/^0\/5/);
  });

  type App = ReturnType<typeof makeTestApp>;
  const showList = ({ show }: App) => show(LukamoManageEmailAddressesScreen);
  const showOverview = ({ show }: App) => show(LukamoOverviewScreen);
  const returnToApp = () => comeBackAfter(0);
  const goBack = ({ navigation }: App) => act(async () => navigation.goBack());
  test.each([
    ['the list, back from the mail app', showList, returnToApp],
    ['the list, back from the page for a new one', showList, goBack],
    ['the overview, back from the mail app', showOverview, returnToApp],
  ])('an address that was verified in an e-mail is known at once: %s', async (_, showPage, comeBack) => {
    const address = { id: '1', type: 'Email', text: 'a@b.example' };
    const app = makeTestApp({
      [`GET ${service}/assets`]: [address],
      [`GET ${service}/status`]: { hasAssets: true, hasUnverifiedAssets: true },
    });
    app.client.setQueryDefaults([], { staleTime: millisecondsInMinute });
    showPage(app);
    await screen.findByText(/^Remember/);
    act(() => app.navigation.navigate('LukamoAddMonitoredEmailScreen'));
    app.answers[`GET ${service}/assets`] = [{ ...address, verified: true }];
    app.answers[`GET ${service}/status`] = { hasAssets: true };
    await comeBack(app);
    await waitFor(() => expect(screen.queryByText(/^Remember/)).toBeNull());
  });

  test.each([
    [400, true],
    [429, false],
    [503, false],
  ])('a code that fails with %i is called invalid: %s', async (status, isInvalid) => {
    const { show } = makeTestApp({ [`PUT ${service}/assets`]: refuse(status) });
    show(LukamoEmailVerificationCodeEntryScreen, { emailAddress: '<b>a</b>@b.example' });
    screen.getByText('<b>a</b>@b.example');
    await fill('Verification code', '123');
    await press('Verify Email');
    await screen.findAllByText(isInvalid ? 'Invalid or expired code' : 'Refused');
    expect(screen.queryAllByText('Invalid or expired code')).toHaveLength(isInvalid ? 2 : 0);
  });
});

describe('an address is added', () => {
  const verification = 'LukamoEmailVerificationPathChoiceScreen';
  const typo = 'a@b.exmaple';

  async function add(answer: unknown) {
    const app = makeTestApp({ [`POST ${service}/assets`]: answer });
    const shown = app.show(LukamoAddMonitoredEmailScreen);
    await fill('Add email address', typo);
    await press('Add email');
    return { ...app, ...shown };
  }

  test('and can be corrected', async () => {
    const { navigation, visits } = await add({});
    await waitFor(() => expect(visits).toEqual([[verification, { emailAddress: typo }]]));
    act(() => navigation.goBack());
    expect(isDisabled('Add email')).toBe(true);
    await fill('Add email address', 'a@b.example');
    expect(isDisabled('Add email')).toBe(false);
  });

  test.each([
    ['has opened it again', true],
    ['has left for good', false],
  ])('while the user %s: the next step is told', async (_, isOpenedAgain) => {
    let accept = () => {};
    const { locator, show, unmount, visits } = await add(
      () =>
        new Promise((resolve) => {
          accept = () => resolve({});
        }),
    );
    const showSnack = jest.spyOn(locator.getSnackService(), 'showSnack');
    unmount();
    if (isOpenedAgain) show(LukamoAddMonitoredEmailScreen);
    await act(async () => accept());
    expect(visits).toEqual(isOpenedAgain ? [[verification, { emailAddress: typo }]] : []);
    expect(showSnack.mock.calls.map(([lines]) => lines[0])).toEqual(isOpenedAgain ? [] : [`Verify ${typo}`]);
  });
});

describe('credit', () => {
  const loans = {
    loans: [
      { creditorName: 'Bank', creditLimit: 1_234_567, creditType: 'KREDITTKORT' },
      { creditorName: 'Without a limit', creditType: 'NEDBETALINGSLAAN' },
    ],
  };
  const active: Answers = {
    'GET /debt-management/v1/consent': { active: true },
    'GET /debt-management/v1/debt': loans,
    'GET /debt-management/v1/debt/alerts': { hasAlerts: true },
  };

  test.each<[string, Answers, string[], string[]]>([
    [
      'a consent',
      active,
      ['Credit limit: 12 345,67 kr', 'Without a limit', 'Credit change detected'],
      ['Activate'],
    ],
    [
      'no consent',
      { 'GET /debt-management/v1/consent': { active: false } },
      ['What is Norsk Gjeldsinformasjon AS?', 'Activate'],
      ['Bank'],
    ],
    ['an unread consent', {}, ['Try again'], ['What is Norsk Gjeldsinformasjon AS?', 'Activate']],
    [
      'unread loans',
      { ...active, 'GET /debt-management/v1/debt': undefined },
      ['Try again', 'Credit change detected'],
      ['Bank'],
    ],
  ])('%s', async (_, answers, shown, hidden) => {
    makeTestApp(answers).show(DossmarOverviewScreen);
    for (const text of shown) await screen.findByText(text);
    for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
  });

  test('new credit is listed as soon as its alert shows, and a failed refresh is told beside the list', async () => {
    const app = makeTestApp({ ...active, 'GET /debt-management/v1/debt/alerts': { hasAlerts: false } });
    app.show(DossmarOverviewScreen);
    await screen.findByText('Bank');
    Object.assign(app.answers, active, {
      'GET /debt-management/v1/debt': { loans: [...loans.loans, { creditorName: 'New bank' }] },
    });
    act(() => app.navigation.navigate('FeedbackScreen'));
    act(() => app.navigation.goBack());
    await screen.findByText('Credit change detected');
    await screen.findByText('New bank');
    app.answers['GET /debt-management/v1/debt'] = undefined;
    fireEvent.click(screen.getByText('Refresh the content'));
    await screen.findByText('Try again');
    screen.getByText('New bank');
  });

  test('loans that are still in the cache are hidden when the consent has ended', async () => {
    const app = makeTestApp({ ...active });
    app.show(DossmarOverviewScreen);
    await screen.findByText('Bank');
    app.answers['GET /debt-management/v1/consent'] = { active: false };
    fireEvent.click(screen.getByText('Refresh the content'));
    await screen.findByText('What is Norsk Gjeldsinformasjon AS?');
    expect(app.client.getQueryData(getGetDebtInformationQueryKey())).toBeDefined();
    expect(screen.queryByText('Bank')).toBeNull();
    expect(screen.queryByText('Credit change detected')).toBeNull();
  });

  test.each([
    ['comes back if the login that its dismissal needs is closed', () => {}, true],
    ['doesn’t come back for the next customer when its dismissal fails late', clearAfterLogin, false],
  ])('an alert %s', async (_, endLogin, hasAlerts) => {
    const refuseLate = async () => {
      endLogin();
      throw { errorCode: remoteNumber('escalationErrorCode') };
    };
    const app = makeTestApp({ ...active, 'DELETE /debt-management/v1/debt/alerts': refuseLate });
    app.show(DossmarOverviewScreen);
    await screen.findByText('Credit change detected');
    fireEvent.click(screen.getByRole('button', { name: /^Close/ }));
    await waitFor(() => expect(app.writes).toHaveLength(1));
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
    expect(!!screen.queryByText('Credit change detected')).toBe(hasAlerts);
  });

  test('withdrawing the consent removes the loans from the cache', async () => {
    const app = makeTestApp({ ...active, 'DELETE /debt-management/v1/consent': {} });
    const accessToken = `.${btoa(JSON.stringify({ acr: aal3 }))}.`;
    app.preferences.set('auth', { accessToken } as AuthRecord);
    app.client.setQueryData(getGetDebtInformationQueryKey(), { loans: [] });
    app.show(DossmarRevokeConsentScreen);
    await waitFor(() => expect(app.client.isFetching()).toBe(0));
    fireEvent.click(screen.getByRole('checkbox'));
    await press('Remove consent');
    await waitFor(() => expect(app.visits).toMatchObject([['FeedbackScreen', { status: 'success' }]]));
    expect(app.client.getQueryData(getGetDebtInformationQueryKey())).toBeUndefined();
  });
});
