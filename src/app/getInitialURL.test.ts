import { links } from '@/platform/links';
import { recorder } from '@/platform/recorder';
import { getInitialURL } from './getInitialURL';

test.each([
  ['dozezizuvar://invoice/12345/details', 'dozezizuvar://invoice/xxxxx/details', false],
  ['dozezizuvar://login/?code=secret&state=s', 'dozezizuvar://login/', false],
  ['dozezizuvar://testconfig/eyJzZWNyZXQiOjF9/x', 'dozezizuvar://testconfig/', false],
  ['https://www.veltrum.example/a/shop?DeepLinkUrl=x1#y', 'https://www.veltrum.example/a/shop', true],
])('%s is reported as %s', async (link, masked, isLegacy) => {
  recorder.clear();
  jest.spyOn(links, 'getInitial').mockResolvedValue(link);
  // The address that a login ended on leads to no screen.
  expect(await getInitialURL()).toBe(link.includes('login/?') ? null : link);
  const calls = recorder
    .get('crashReporter')
    .map(({ operation, values }) => [operation, String(values.at(0))]);
  expect(recorder.get('crashReporter')[0]?.values).toEqual(['initialUrl', masked]);
  expect(calls.slice(1)).toEqual(isLegacy ? [['captureException', `Error: legacy-deeplink: ${masked}`]] : []);
});
