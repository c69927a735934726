import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addDays } from 'date-fns';
import { millisecondsInMinute } from 'date-fns/constants';
import type { ReactElement } from 'react';
import { getGetConsentQueryKey, getStatusQueryKey } from '@/api-client';
import { renderComponent } from '@/framework/content/renderComponent';
import { toContentItems } from '@/framework/content/toContentItems';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { useGetGlenvoSecurityStatusStack } from '../../glenvo/useGetGlenvoSecurityStatusStack';
import { GlenvoFloatingStatusComponent } from './GlenvoFloatingStatusComponent';
import type { GlenvoActions } from './getStatusInfo';
import { useSecurityRecords } from './useSecurityRecords';

beforeEach(() => jest.useFakeTimers());

const monitoringPath = 'GET /ru-ruriv/v1/self-service/status';
const consentPath = 'GET /debt-management/v1/consent';
const alertsPath = 'GET /debt-management/v1/debt/alerts';
const monitored = { hasAssets: true, hasUnverifiedAssets: false, hasUnreadBreaches: false };
const safe: Answers = {
  'GET /security-subscriptions/v1/status': { securitySubscriptionType: 'GLENVO' },
  'GET /customer-settings/v1/customer': [],
  [monitoringPath]: monitored,
  [consentPath]: { active: true, expiresAt: addDays(new Date(), 200) },
  [alertsPath]: { hasAlerts: false },
};
const without = (...paths: string[]): Answers =>
  Object.fromEntries(Object.entries(safe).filter(([path]) => !paths.includes(path)));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
async function show(answers: Answers, element: ReactElement) {
  const app = makeTestApp(answers);
  const { rerender: redraw } = render(element, { wrapper: app.wrapper });
  await pass(100);
  return { ...app, redraw };
}

// The block on the security tab

const actions: GlenvoActions = {
  viewBreaches: jest.fn(),
  openDossmarOverview: jest.fn(),
  openDossmarContent: jest.fn(),
  onAddLukamoEmail: jest.fn(),
  manageLukamoEmails: jest.fn(),
};
function Block({ hasGlenvo = true }) {
  const { records, refetch } = useSecurityRecords(hasGlenvo);
  const block = useGetGlenvoSecurityStatusStack({
    hasGlenvo,
    records,
    actions: { ...actions, onRetry: () => void refetch() },
  });
  return (
    <>
      <p>{block.state ?? 'no state'}</p>
      {toContentItems([block.stack]).map(renderComponent)}
    </>
  );
}

const card = 'Complete the security setup';
test.each<[string, Answers, string, string, string | undefined]>([
  ['all activated', safe, 'bg-success-primary', 'No issues found', undefined],
  [
    'one step left',
    { ...safe, [consentPath]: { active: false } },
    'bg-attention-primary',
    'Get started',
    '1 of 2 steps completed',
  ],
  [
    'a leak and one step left',
    {
      ...safe,
      [monitoringPath]: { ...monitored, hasUnreadBreaches: true },
      [consentPath]: { active: false },
    },
    'bg-critical-primary',
    'Critical',
    '1 of 2 steps completed',
  ],
  [
    'one step left and the other unknown',
    { ...without(monitoringPath), [consentPath]: { active: false } },
    'bg-attention-primary',
    'Get started',
    '0 of 1 steps completed',
  ],
  [
    'nothing known',
    without(monitoringPath, consentPath),
    'bg-neutral-secondary',
    'Unable to fetch data',
    undefined,
  ],
])('the block with %s', async (_, answers, state, headline, progress) => {
  await show(answers, <Block />);
  screen.getByText(state);
  screen.getByText(headline);
  expect(screen.queryByText(card) !== null).toBe(!!progress);
  if (progress) screen.getByText(progress);
});

const unread = 'Unable to fetch data';
const noIssues = 'No issues found';
const problems = [
  ['leaks', monitoringPath, { ...monitored, hasUnreadBreaches: true }, 'Security breach!'],
  ['the consent', consentPath, { active: true, expiresAt: new Date() }, 'Pending update'],
  ['alerts', alertsPath, { hasAlerts: true }, 'New event'],
] as const;
test.each(
  problems.flatMap(([record, path, bad, warning]) =>
    (
      [
        ['good', [safe[path]], noIssues],
        ['bad', [bad], warning],
        ['unread', [undefined], unread],
        ['good at first and refused now', [safe[path], undefined], unread],
        ['bad at first and refused now', [bad, undefined], warning],
        ['refused at first and good now', [undefined, safe[path]], noIssues],
      ] as const
    ).map(([state, reads, headline]) => [record, state, path, reads, headline] as const),
  ),
)('%s: %s', async (_, __, path, [first, ...later], headline) => {
  const app = await show({ ...safe, [path]: first }, <Block />);
  for (const answer of later) {
    app.answers[path] = answer;
    act(() => void app.client.refetchQueries());
    await pass(100);
  }
  screen.getByText(headline);
});

test('an answer from yesterday does not count as safe until it is read again', async () => {
  const app = makeTestApp({ ...safe, [monitoringPath]: neverAnswer });
  const yesterday = { updatedAt: Date.now() - 20 * 60 * 60 * 1000 };
  app.client.setQueryData(getStatusQueryKey(), monitored, yesterday);
  render(<Block />, { wrapper: app.wrapper });
  await pass(100);
  screen.getByText('Getting your status...');
  expect(screen.queryByText(noIssues)).toBeNull();
});

test('steps aren’t counted without one that was activated and is read again', async () => {
  const unverified = { ...monitored, hasUnverifiedAssets: true };
  const app = makeTestApp({ ...safe, [monitoringPath]: unverified, [consentPath]: neverAnswer });
  const yesterday = { updatedAt: Date.now() - 20 * 60 * 60 * 1000 };
  app.client.setQueryData(getGetConsentQueryKey(), { active: true }, yesterday);
  render(<Block />, { wrapper: app.wrapper });
  await pass(100);
  screen.getByText(card);
  expect(screen.queryByText(/steps completed/)).toBeNull();
});

test('a leak stays in view while credit monitoring is asked again after a failure', async () => {
  const breached = { ...monitored, hasUnreadBreaches: true };
  const app = await show({ ...without(consentPath), [monitoringPath]: breached }, <Block />);
  screen.getByText('Security breach!');
  app.answers[consentPath] = neverAnswer;
  act(() => void app.client.refetchQueries());
  await pass(100);
  screen.getByText('Security breach!');
});

test('a step that can’t be read says so and is read again when pressed', async () => {
  const { answers } = await show({ ...without(monitoringPath), [consentPath]: { active: false } }, <Block />);
  answers[monitoringPath] = monitored;
  fireEvent.click(screen.getByText(unread));
  await pass(100);
  screen.getByText('Activated');
  screen.getByText('1 of 2 steps completed');
});

test('an address counts as verified as soon as the customer is back from its e-mail', async () => {
  const app = makeTestApp({ ...safe, [monitoringPath]: { ...monitored, hasUnverifiedAssets: true } });
  app.client.setQueryDefaults([], { staleTime: millisecondsInMinute });
  render(<Block />, { wrapper: app.wrapper });
  await pass(100);
  screen.getByText('Email verification remains');
  app.answers[monitoringPath] = monitored;
  await comeBackAfter(0);
  await pass(100);
  screen.getByText(noIssues);
  // From then on a short look at another app changes nothing.
  app.requests.length = 0;
  await comeBackAfter(0);
  expect(app.requests).toEqual([]);
});

test('alerts disappear when the consent to credit monitoring ends', async () => {
  const { answers, client } = await show({ ...safe, [alertsPath]: { hasAlerts: true } }, <Block />);
  screen.getByText('bg-critical-primary');
  answers[consentPath] = { active: false };
  act(() => void client.refetchQueries());
  await pass(100);
  screen.getByText('bg-attention-primary');
});

test('a setup step opens its screen; a dismissed card does not come back', async () => {
  const { preferences } = await show({ ...safe, [consentPath]: { active: false } }, <Block />);
  fireEvent.click(screen.getByText('Dossmar'));
  expect(actions.openDossmarOverview).toHaveBeenCalledTimes(1);
  const dismiss = () => fireEvent.click(screen.getByRole('button', { name: /^Close, / }));
  dismiss();
  fireEvent.click(screen.getByText('Cancel'));
  screen.getByText(card);
  dismiss();
  fireEvent.click(screen.getByText('Confirm'));
  expect(preferences.get('cardExpiryTimes')).toEqual({ glenvo_setup_card: 0 });
  expect(screen.queryByText(card)).toBeNull();
  screen.getByText('Activate dossmar');
});

test('without Glenvo there is no block, and nothing is read', async () => {
  const { requests } = await show(safe, <Block hasGlenvo={false} />);
  screen.getByText('no state');
  expect(requests).toEqual([]);
});

// The badge on the front page

const badge = (props: Partial<Parameters<typeof GlenvoFloatingStatusComponent>[0]> = {}) => (
  <GlenvoFloatingStatusComponent
    subscriptionProductId={55400}
    onPress={jest.fn()}
    isFloatingComponentVisible={true}
    isVisible
    {...props}
  />
);
const safeLabel = 'Security status: Secured. No issues found';

test.each<[string, Answers, string, number]>([
  ['safe', safe, safeLabel, 4000],
  ['in danger', { ...safe, [alertsPath]: { hasAlerts: true } }, 'Security status: Critical. New event', 5000],
])('%s: shown large, then as a badge that can be tapped', async (_, answers, label, duration) => {
  const onPress = jest.fn();
  const { preferences } = await show(answers, badge({ onPress }));
  screen.getByRole('alert');
  await pass(duration - 200);
  expect(preferences.get('hasGlenvoOverlayBeenShownThisSession')).toBe(false);
  await pass(200);
  fireEvent.click(screen.getByRole('button', { name: label }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('who comes back to the front page has the status read again after a minute, not each time', async () => {
  const { answers, client, navigation, requests } = await show({ ...safe }, badge());
  const leaveFor = async (ms: number) => {
    requests.length = 0;
    act(() => navigation.navigate('Inbox'));
    await pass(ms);
    act(() => navigation.goBack());
    await pass(100);
    return requests.length;
  };
  expect(await leaveFor(5000)).toBe(0);
  answers[monitoringPath] = refuse();
  await act(() => client.refetchQueries());
  expect(await leaveFor(5000)).toBe(1);
  answers[monitoringPath] = neverAnswer;
  expect(await leaveFor(millisecondsInMinute)).toBe(3);
  expect(await leaveFor(5000)).toBe(0);
});

test('a tap puts the large form away', async () => {
  const onPress = jest.fn();
  const { preferences } = await show(safe, badge({ onPress }));
  fireEvent.click(screen.getByLabelText(safeLabel));
  expect(preferences.get('hasGlenvoOverlayBeenShownThisSession')).toBe(true);
  expect(onPress).not.toHaveBeenCalled();
});

test('scrolling hides the badge, not the large form, and doesn’t tell the status anew', async () => {
  const { redraw } = await show(safe, badge({ isFloatingComponentVisible: false }));
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const tap = () => user.click(screen.getByRole('button', { name: safeLabel }));
  await tap();
  await expect(tap()).rejects.toThrow('pointer-events');
  const alert = screen.getByRole('alert');
  await pass(5000);
  redraw(badge());
  await tap();
  expect(screen.getByRole('alert')).toBe(alert);
});

test.each<[string, Answers, object]>([
  ['nothing could be read', without(monitoringPath, consentPath), {}],
  ['the alerts could not be read', without(alertsPath), {}],
  ['the subscription has no Glenvo', safe, { subscriptionProductId: 1 }],
  ['another segment is in view', safe, { isVisible: false }],
])('there is no badge when %s', async (_, answers, props) => {
  const { preferences } = await show(answers, badge(props));
  expect(screen.queryByLabelText(/Security status/)).toBeNull();
  await pass(6000);
  expect(preferences.get('hasGlenvoOverlayBeenShownThisSession')).toBe('isVisible' in props);
});
