import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { fill, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, refuse } from '@/screens/shared/testing/serveAnswers';
import { DossmarOverviewScreen } from './DossmarOverviewScreen';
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
  const calm: Answers = {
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
  ])('"No security breaches" when %s: %s missing', async (_, missing, isCalm) => {
    const { [missing as keyof Answers]: __, ...answers } = calm;
    const { requests, show } = makeTestApp(answers);
    show(LukamoOverviewScreen);
    await waitFor(() => expect(requests.length).toBeGreaterThanOrEqual(5));
    await act(async () => {});
    if (isCalm) await screen.findByText('No security breaches');
    else expect(screen.queryByText('No security breaches')).toBeNull();
  });

  test('unread addresses are not taken for none', async () => {
    const { [`GET ${service}/assets`]: _, ...answers } = calm;
    makeTestApp(answers).show(LukamoOverviewScreen);
    await screen.findByText('Try again');
  });

  test('new breaches are archived with each match once, and positions that lead nowhere are passed over', async () => {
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
  test('an unread limit is not shown as 0', async () => {
    makeTestApp({ [`GET ${service}/assets`]: [] }).show(LukamoManageEmailAddressesScreen);
    await screen.findByText('Try again');
    expect(screen.queryByText(/\/0|up to 0/)).toBeNull();
  });

  test.each([
    [400, true],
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

describe('credit', () => {
  const loans = { loans: [{ creditorName: 'Bank', creditLimit: 1_234_567, creditType: 'KREDITTKORT' }] };
  const active: Answers = {
    'GET /debt-management/v1/consent': { active: true },
    'GET /debt-management/v1/debt': loans,
    'GET /debt-management/v1/debt/alerts': { hasAlerts: true },
  };

  test.each<[string, Answers, string[], string[]]>([
    ['a consent', active, ['Credit limit: 12 345,67 kr', 'Credit change detected'], ['Activate']],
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
});
