import { waitFor } from '@testing-library/react';
import { links } from '@/platform/links';
import { recorder } from '@/platform/recorder';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { ContentNotFoundScreen } from './ContentNotFoundScreen';

function show(path?: string) {
  const app = makeTestApp();
  app.show(ContentNotFoundScreen, undefined, { path });
  return app;
}

const launchedBy = (address: string | null) => jest.spyOn(links, 'getInitial').mockResolvedValue(address);
const reports = () => recorder.get('crashReporter').map(({ values }) => values[1]);
beforeEach(recorder.clear);

test('reports the address without its numbers and its query', async () => {
  launchedBy('https://min.example/familie/41234567?token=secret#a');
  show('/familie/41234567?token=secret');
  await waitFor(() =>
    expect(reports()).toEqual([
      expect.objectContaining({
        path: '/familie/xxxxxxxx',
        deepLinkURL: 'https://min.example/familie/xxxxxxxx',
      }),
    ]),
  );
});

test('reached without a link, it reports an empty path and no address', async () => {
  launchedBy(null);
  show();
  await waitFor(() => expect(reports()).toEqual([expect.objectContaining({ path: '' })]));
  expect(reports()[0]).not.toHaveProperty('deepLinkURL');
});

test.each([
  ['Front page', 'PersonalOverview'],
  ['Invoices', 'InvoiceOverviewScreen'],
])('the shortcut "%s" closes it first', async (name, opened) => {
  launchedBy(null);
  const { visits } = show();
  await press(name);
  expect(visits).toEqual([['back'], ['MainStack', { screen: opened, pop: true, initial: false }]]);
});
