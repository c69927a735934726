import { NavigationContainer } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import { createElement } from 'react';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { crashReporter } from '@/platform/crashReporter';
import { links } from '@/platform/links';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { remoteConfigService } from '@/platform/remoteConfig';
import { settings } from '@/platform/settings';
import { linkOpenerInternal, useLinkOpener, useTrustedLinkOpener } from './linkOpener';

const locator = new TestServiceLocator();
const snackService = locator.getSnackService();
const [domain = ''] = settings.campaignDomains;
let browser: jest.SpyInstance;
let system: jest.SpyInstance;
let track: jest.SpyInstance;
let report: jest.SpyInstance;

beforeEach(() => {
  browser = jest
    .spyOn(nativeUtilModule, 'openUrlSharingSystemBrowserContext')
    .mockResolvedValue(undefined as never);
  system = jest.spyOn(links, 'open').mockResolvedValue();
  jest.spyOn(links, 'canOpen').mockImplementation(async (url) => !url.startsWith('unknown:'));
  track = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
  report = jest.spyOn(crashReporter, 'captureException').mockReturnValue(undefined as never);
  snackService.modify(() => []);
});
afterEach(() => jest.restoreAllMocks());

type Options = Partial<Parameters<typeof linkOpenerInternal>[0]>;

async function open(link?: string, options: Options = {}) {
  linkOpenerInternal({ locator, snackService, pageName: 'page', link, ...options });
  await Promise.resolve();
  await Promise.resolve();
}
const opened = () => [...browser.mock.calls, ...system.mock.calls].map(([url]) => url);
const refused = () => snackService.snacks$.get().length === 1 && opened().length === 0;

test.each([
  ['https://other.example/a?b=1', 'https://other.example/a?b=1'],
  [`https://${domain}/a`, `https://${domain}/a?cid=qv-app`],
  [` https://${domain}/a\n`, `https://${domain}/a?cid=qv-app`],
  [`https://${domain}/a?b=1#part`, `https://${domain}/a?b=1&cid=qv-app#part`],
  [`https://${domain}/a?cid=mine`, `https://${domain}/a?cid=mine`],
])('%s opens in the browser as %s', async (link, expected) => {
  await open(link);
  expect(browser).toHaveBeenCalledWith(expected);
  expect(system).not.toHaveBeenCalled();
});

test('the system gets links to apps, and web pages that are to open apart from the app', async () => {
  await open('dozezizuvar://inbox');
  expect(track).not.toHaveBeenCalled();
  await open('tel:22');
  await open('unknown://x');
  await open(`https://${domain}/a`, { openExternally: true });
  expect(opened()).toEqual(['dozezizuvar://inbox', 'tel:22', `https://${domain}/a`]);
  expect(snackService.snacks$.get()).toEqual([]);
});

test.each([
  undefined,
  '',
  'javascript:alert(1)',
  ' java\nscript:alert(1)',
  'data:text/html,x',
  'file:///etc',
  'blob:x',
])('no opener opens %j', async (link) => {
  await open(link);
  expect(refused()).toBe(true);
  expect(track).not.toHaveBeenCalled();
});

test('a guarded opener opens only what the lists allow, whatever the query says', async () => {
  const linkWhitelist = {
    allowedExternalApps: ['tel:', ''],
    allowedExternalDomains: ['partner.example', ''],
  };
  await open('https://evil.example?x=https://partner.example', { linkWhitelist });
  expect(refused()).toBe(true);
  expect(report).toHaveBeenCalledTimes(1);
  await open('dozezizuvar://inbox', { linkWhitelist });
  expect(opened()).toEqual([]);
  await open('https://a.partner.example/x?y', { linkWhitelist });
  expect(opened()).toEqual(['https://a.partner.example/x?y']);
});

test('screens get a guarded opener and, for the operator’s own links, a trusted one', async () => {
  await remoteConfigService.setDefaults({
    allowedExternalApps: 'tel:',
    allowedExternalDomains: 'partner.example',
  });
  const { result } = renderHook(() => [useLinkOpener(), useTrustedLinkOpener()], {
    wrapper: ({ children }) => createElement(NavigationContainer, null, children),
  });
  const [guarded, trusted] = result.current;
  guarded?.('https://evil.example');
  expect(browser).not.toHaveBeenCalled();
  guarded?.('https://partner.example/a');
  trusted?.('https://evil.example');
  expect(opened()).toEqual(['https://partner.example/a', 'https://evil.example']);
});

test.each([
  ['https://a.example/12345678/123?token=x#y', false, 'https://a.example/*SOME_ID*/123'],
  ['tel:+4722225555', false, 'tel:+*SOME_ID*'],
  ['https://www.pay.example/secret/1', true, 'pay.example'],
])('analytics learns of %s (private: %s) only %s', async (link, isPrivate, expected) => {
  await open(link, { isPrivate });
  expect(track).toHaveBeenCalledWith('external_navigation', {
    page_name: 'page',
    destination_name: 'EXTERNAL_URL',
    external_url: expected,
  });
});
