import { act } from '@testing-library/react';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { recordOf, routeNames } from '@/framework/navigation/routes';
import type { RouteName } from '@/framework/navigation/types';
import { crashReporter } from '@/platform/crashReporter';
import { visits } from '../../e2e/screenVisits';
import { startNavigation } from './testing/startNavigation';

const openTogether = 8;

/** The parameters that the screen needs, and nonsense for all others, as a link may contain. */
function makeParams(name: RouteName) {
  const [, params] = visits[name];
  const others = Object.keys(recordOf(name)?.params ?? {}).map((key) => [key, 'nonsense']);
  return {
    screen: 'None',
    params: 7,
    ...Object.fromEntries(others),
    ...(typeof params === 'object' && params),
  };
}

test('every screen opens while no service answers, with nonsense for its optional parameters', async () => {
  const report = jest.spyOn(crashReporter, 'captureException');
  await startNavigation();
  const open = routeNames.map((name) => ({ name, params: makeParams(name) }));
  for (let at = 0; at < open.length; at += openTogether) {
    await act(async () => {
      navigationRef.resetRoot({
        routes: [{ name: 'MainStack', state: { routes: open.slice(at, at + openTogether) } }],
      });
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  }
  // These screens report or send something as soon as they open.
  const expected = [
    'Error: content-not-found',
    'Error: Failed to update customer setting',
    'Error: Failed to submit quiz results',
  ];
  const failures = report.mock.calls.filter(([error]) => !expected.includes(String(error)));
  expect(failures).toEqual([]);
}, 300_000);
