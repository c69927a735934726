import { act, fireEvent, screen } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import type { Answers } from '@/screens/shared/testing/serveAnswers';
import { GlenvoOnboardingScreen } from './GlenvoOnboardingScreen';

const monitoringPath = 'GET /ru-ruriv/v1/self-service/status';
const consentPath = 'GET /debt-management/v1/consent';
const monitored = { hasAssets: true, hasUnverifiedAssets: false };

function show(answers: Answers) {
  const { preferences, show, visits } = makeTestApp(answers);
  show(GlenvoOnboardingScreen);
  return { visits, wasShown: () => preferences.get('glenvoOnboardingShown') };
}

const security = (...screens: string[]) => [
  'SecurityStack',
  { state: { routes: ['SecurityScreen', ...screens].map((name) => ({ name })) } },
];

test.each<[string, object | undefined, object | undefined, string, string, string | undefined]>([
  [
    'nothing set up',
    { hasAssets: false, hasUnverifiedAssets: true },
    { active: false },
    "You're almost there!",
    'Finish activation',
    'LukamoAddMonitoredEmailScreen',
  ],
  [
    'an unverified address',
    { ...monitored, hasUnverifiedAssets: true },
    { active: false },
    "You're almost there!",
    'Finish activation',
    'LukamoManageEmailAddressesScreen',
  ],
  [
    'no consent',
    monitored,
    { active: false },
    "You're almost there!",
    'Finish activation',
    'DossmarOverviewScreen',
  ],
  ['all activated', monitored, { active: true }, "You're all set!", 'To security', undefined],
  ['answers without details', {}, {}, "You're all set!", 'To security', undefined],
  [
    'no consent and no word on the addresses',
    undefined,
    { active: false },
    "You're almost there!",
    'Finish activation',
    'DossmarOverviewScreen',
  ],
])('%s: the last page leads on', async (_, monitoring, consent, title, button, destination) => {
  const { visits, wasShown } = show({ [monitoringPath]: monitoring, [consentPath]: consent });
  fireEvent.click(screen.getByText('Skip'));
  await screen.findByText(title);
  expect(screen.queryByText('Do this later') !== null).toBe(!!destination);
  expect(wasShown()).toBe(false);
  fireEvent.click(screen.getByText(button));
  expect(wasShown()).toBe(true);
  expect(visits).toEqual([['back'], ...(destination ? [security(destination)] : [])]);
});

test('what could not be read is not called activated', async () => {
  show({ [monitoringPath]: monitored });
  fireEvent.click(screen.getByText('Skip'));
  await screen.findByText('Unable to fetch data');
  screen.getByText('To security');
  expect(screen.queryByText("You're all set!")).toBeNull();
  expect(screen.getAllByText('Activated')).toHaveLength(1);
});

test('the last page still tells how far the activation has come after a long look at the others', async () => {
  jest.useFakeTimers();
  show({ [monitoringPath]: monitored, [consentPath]: { active: true } });
  await act(() => jest.advanceTimersByTimeAsync(11 * millisecondsInMinute));
  fireEvent.click(screen.getByText('Skip'));
  screen.getByText("You're all set!");
});

test('"Do it later" opens the security tab', async () => {
  const { visits, wasShown } = show({ [monitoringPath]: monitored, [consentPath]: { active: false } });
  for (const _ of [1, 2, 3]) fireEvent.click(screen.getByText('Continue'));
  fireEvent.click(await screen.findByText('Do this later'));
  expect(wasShown()).toBe(true);
  expect(visits).toEqual([['back'], security()]);
});
