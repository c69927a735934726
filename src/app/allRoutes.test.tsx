import { act } from '@testing-library/react';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { routeNames } from '@/framework/navigation/routes';
import { crashReporter } from '@/platform/crashReporter';
import { startNavigation } from './testing/startNavigation';

const atOnce = 8;

test('every route opens without parameters and with nonsense', async () => {
  const report = jest.spyOn(crashReporter, 'captureException');
  await startNavigation();
  const nonsense = { msisdn: { a: 1 }, productId: 'x', invoiceId: null, screen: 'None', params: 7 };
  const open = routeNames.flatMap((name) => [{ name }, { name, params: nonsense }]);
  for (let at = 0; at < open.length; at += atOnce) {
    await act(async () => {
      navigationRef.resetRoot({
        routes: [{ name: 'MainStack', state: { routes: open.slice(at, at + atOnce) } }],
      });
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  }
  // No service answers here, and one screen notes at once that it was seen.
  const expected = ['Error: content-not-found', 'Error: Failed to update customer setting'];
  const failures = report.mock.calls.filter(([error]) => !expected.includes(String(error)));
  expect(failures).toEqual([]);
}, 300_000);
