import { addDays } from 'date-fns';
import { currentLanguage$ } from '@/core/texts/getString';
import { makeQueryState } from '@/screens/shared/testing/makeQueryState';
import { type GlenvoActions, getDossmarConsentIsAlmostExpired, getStatusInfo } from './getStatusInfo';
import { statusToLocalizedText } from './securityStatusMaps';
import type { SecurityRecord, SecurityRecords } from './useSecurityRecords';

beforeEach(() => currentLanguage$.set('en'));

const actions: GlenvoActions = {
  viewBreaches: jest.fn(),
  openDossmarOverview: jest.fn(),
  openDossmarContent: jest.fn(),
  onAddLukamoEmail: jest.fn(),
  manageLukamoEmails: jest.fn(),
};
const inDays = (days: number) => ({ active: true, expiresAt: addDays(new Date(), days) });

const monitored = { hasAssets: true, hasUnverifiedAssets: false, hasUnreadBreaches: false };
const breached = { ...monitored, hasUnreadBreaches: true };
const consent = inDays(200);
const noAlerts = { hasAlerts: false };
const newAlerts = { hasAlerts: true };

const toRecord = <Data>(data: Data | undefined): SecurityRecord<Data> => ({
  ...makeQueryState(data),
  isSuccess: !!data,
  errorUpdateCount: data ? 0 : 1,
});

type Records = [
  Partial<typeof monitored> | undefined,
  { active?: boolean } | undefined,
  typeof noAlerts | undefined,
];
type Button = [label: string, action: keyof GlenvoActions];
test.each<[string, Records, string, string, Button | undefined]>([
  ['all is well', [monitored, consent, noAlerts], 'success', 'No issues found', undefined],
  [
    'a leak before new credit',
    [breached, consent, newAlerts],
    'critical',
    'Security breach!',
    ['See more', 'viewBreaches'],
  ],
  [
    'new credit before the end of the consent',
    [monitored, inDays(3), newAlerts],
    'critical',
    'New event',
    ['See more', 'openDossmarOverview'],
  ],
  [
    'a consent for 29 days',
    [monitored, inDays(29), noAlerts],
    'warning',
    'Pending update',
    ['Update now', 'openDossmarContent'],
  ],
  ['a consent for 30 days', [monitored, inDays(30), noAlerts], 'success', 'No issues found', undefined],
  [
    'no address',
    [{ ...monitored, hasAssets: false, hasUnverifiedAssets: true }, consent, noAlerts],
    'attention',
    'Pending activation!',
    ['Get started with Lukamo', 'onAddLukamoEmail'],
  ],
  [
    'an unverified address',
    [{ ...monitored, hasUnverifiedAssets: true }, { active: false }, undefined],
    'attention',
    'Email not verified',
    ['Verify email', 'manageLukamoEmails'],
  ],
  [
    'no consent',
    [monitored, { active: false }, undefined],
    'attention',
    'Pending activation!',
    ['Activate dossmar', 'openDossmarOverview'],
  ],
  [
    'an answer that leaves out what is false',
    [{}, {}, undefined],
    'attention',
    'Pending activation!',
    ['Get started with Lukamo', 'onAddLukamoEmail'],
  ],
  [
    'a consent without a word on whether it is active',
    [monitored, {}, undefined],
    'attention',
    'Pending activation!',
    ['Activate dossmar', 'openDossmarOverview'],
  ],
  ['no record', [undefined, undefined, undefined], 'neutral', 'Unable to fetch data', undefined],
  ['no record of leaks', [undefined, consent, noAlerts], 'neutral', 'Unable to fetch data', undefined],
  [
    'no record of the consent',
    [monitored, undefined, undefined],
    'neutral',
    'Unable to fetch data',
    undefined,
  ],
  ['no record of alerts', [monitored, consent, undefined], 'neutral', 'Unable to fetch data', undefined],
  [
    'a leak and no other record',
    [breached, undefined, undefined],
    'critical',
    'Security breach!',
    ['See more', 'viewBreaches'],
  ],
])('%s', (_, records, status, statusText, button) => {
  const [monitoring, consentRecord, alerts] = records;
  const sources: SecurityRecords = {
    monitoring: toRecord(monitoring),
    consent: toRecord(consentRecord),
    alerts: toRecord(alerts),
  };
  const info = getStatusInfo(sources, { actions });
  expect(info).toMatchObject({ status, statusText });
  expect(info.action).toEqual(button && { label: button[0], onPress: actions[button[1]] });
  expect(!!info.detailsText).toBe(!!button);

  const awaited = { ...toRecord<typeof noAlerts>(undefined), isPending: true, errorUpdateCount: 0 };
  const loading = getStatusInfo({ ...sources, alerts: awaited }, { actions });
  expect(loading).toEqual({ status: 'neutral', statusText: 'Getting your status...', isLoading: true });

  const compact = getStatusInfo(sources, { actions, compact: true });
  const isCritical = status === 'critical';
  expect(compact).toEqual({
    status,
    statusText: isCritical ? 'Critical' : 'Get started',
    detailsText: 'For full protection, you need to activate all services.',
    ...(isCritical && { action: info.action }),
  });
});

test.each([
  [inDays(-3), true],
  [{ ...inDays(1), active: false }, false],
  [{ active: true }, false],
  [undefined, false],
])('consent %j is almost expired: %s', (held, isExpiring) => {
  expect(getDossmarConsentIsAlmostExpired(held)).toBe(isExpiring);
});

test('the word of a level follows the language', () => {
  expect([statusToLocalizedText('success'), statusToLocalizedText('neutral')]).toEqual(['Secured', '']);
  currentLanguage$.set('nb');
  expect(statusToLocalizedText('success')).toBe('Sikret');
});
