import { act, renderHook, screen, waitFor } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { toContentItems } from '@/framework/content/toContentItems';
import type { ContentItem } from '@/framework/content/types';
import { withoutEmptyRows } from '@/framework/content/withoutEmptyRows';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { findPricePlan } from '../../../../local/operator/catalogue/tv';
import { arne } from '../../../../local/operator/people/arne';
import { FixedChannelsOverviewScreen } from '../FixedChannelsOverviewScreen';
import { useGetJorvoApp } from '../overviews/useGetJorvoApp';
import { getOptionalTvChannelsUsage, getSlotsData } from './tvPoints';
import { getFixedChannels } from './useFixedChannels';
import { useFixedChannelsServicesContent } from './useFixedChannelsServicesContent';
import { useGetTuvraSubscriptionsData, useRefetchTvContent } from './useGetTuvraSubscriptionsData';
import { useJorvoStreamingServices } from './useJorvoStreamingServices';
import { useJorvoStreamingServicesContent } from './useJorvoStreamingServicesContent';
import { useJorvoTipsCard } from './useJorvoTipsCard';
import { useTuvraOptionalChannelsContent } from './useTuvraOptionalChannelsContent';

const included = { includedPointCount: 40, pointsInPointPackage: 10 };
test.each([
  [included, undefined, [4, 0, 0]],
  [included, 31, [4, 4, 0]],
  [included, 40, [4, 4, 0]],
  [included, 41, [4, 4, 1]],
  [{ pointsInPointPackage: 10 }, 5, [0, 0, 1]],
  [{ includedPointCount: 40 }, 5, undefined],
  [undefined, 5, undefined],
])('of %j, %s points fill the slots %j', (catalog, used, expected) => {
  const slots = getSlotsData(catalog, used);
  expect(slots && Object.values(slots)).toEqual(expected);
});

test.each([
  [25, 10, 1, [15, 20]],
  [20, 10, 0, [20, 20]],
  [20, 10, 2, undefined],
  [10, 10, 2, undefined],
  [0, 10, 0, undefined],
  [20, 0, 0, undefined],
])('of %s points in packages of %s with %s services, channels take %j', (...numbers) => {
  const [usedPointCount, slotSize, numberOfPaidStreamingServices, expected] = numbers;
  const usage = getOptionalTvChannelsUsage({ usedPointCount, slotSize, numberOfPaidStreamingServices });
  expect(usage && Object.values(usage)).toEqual(expected);
});

test('channels without a name are left out, and not counted', () => {
  const channels = getFixedChannels({
    mandatoryTvChannels: {
      a: { productId: '9' },
      b: { productName: 'B' },
      c: { productId: '3', productName: 'C' },
    },
  });
  expect(channels.map(({ productId }) => productId)).toEqual(['__fallback_0', '3']);
});

const plans = 'GET /tv-content/v1/tuvra/products/pricePlans/112';
const [subscription] = arne.makeData().tvSubscriptions;
const { subscribedProducts: _, usedPointCount: __, ...listed } = subscription ?? {};
const plan = findPricePlan(112);
const answers = () => ({
  'GET /tv-content/v1/tv-subscriptions': {
    tvSubscriptions: [
      { type: 'OTHER', subscriptionId: 'X' },
      { ...listed, type: 'TUVRA' },
    ],
  },
  'GET /tv-content/v1/tuvra/subscriptions/61200431': subscription,
  [`${plans}/productCatalog`]: plan?.catalog,
  [`${plans}/metadata`]: plan?.metadata,
  [`${plans}/defaultSetup`]: plan?.defaultSetup,
});

const useTv = ({ id }: { id?: string }) => {
  const records = useGetTuvraSubscriptionsData(true);
  const navigation = { navigate: jest.fn() };
  return {
    records,
    refetch: useRefetchTvContent(),
    services: useJorvoStreamingServices(records, id),
    rows: withoutEmptyRows(
      toContentItems([
        ...useJorvoStreamingServicesContent(records, id),
        ...useTuvraOptionalChannelsContent(records, id),
        useFixedChannelsServicesContent({ subscriptionIdInView: id, navigation }),
      ]),
    ),
  };
};

const textsOf = (rows: ContentItem[]) =>
  rows.flatMap((row) =>
    row.type === 'stack' ? row.props.slots.flatMap(({ blocks }) => blocks.map(({ props }) => props)) : [],
  );

test('a TV subscription shows its slots, services and channels', async () => {
  const { wrapper } = makeTestApp(answers());
  const { result, rerender } = renderHook(useTv, { wrapper, initialProps: { id: '61200431' } });
  await waitFor(() => expect(result.current.rows).toHaveLength(4));
  expect(result.current.records).toMatchObject([
    {
      isLoading: false,
      data: {
        name: 'Jorvo & Streaming',
        slots: { includedSlotsAmount: 4, filledIncludedSlotsAmount: 4, filledExtraSlotsAmount: 1 },
      },
    },
  ]);
  expect(textsOf(result.current.rows)).toMatchObject([
    { title: 'Fjellflix Standard' },
    { title: 'Sportsplay Total' },
    { title: 'Optional TV Channels' },
    { details: '25 of 30 selected' },
    { title: 'Fixed TV channels' },
  ]);
  rerender({ id: '61200431_1' });
  expect(result.current.services.paidStreamingServices).toHaveLength(2);
  expect(result.current.rows).toHaveLength(4);
  rerender({ id: 'X' });
  await waitFor(() => expect(result.current.rows).toEqual([]));
});

test('what was chosen on the web shows as soon as the customer is back', async () => {
  const app = makeTestApp(answers());
  app.client.setQueryDefaults([], { staleTime: millisecondsInMinute });
  const { result } = renderHook(useTv, { wrapper: app.wrapper, initialProps: { id: '61200431' } });
  const shown = () => JSON.stringify(textsOf(result.current.rows));
  await waitFor(() => expect(shown()).toContain('25 of 30 selected'));
  app.answers['GET /tv-content/v1/tuvra/subscriptions/61200431'] = { ...subscription, usedPointCount: 35 };
  await comeBackAfter(0);
  await waitFor(() => expect(shown()).toContain('15 of 20 selected'));
});

test('a failed catalogue leaves the figures out until a refresh brings it', async () => {
  const { [`${plans}/productCatalog`]: catalog, ...others } = answers();
  const app = makeTestApp(others);
  const { result } = renderHook(useTv, { wrapper: app.wrapper, initialProps: {} });
  await waitFor(() => expect(result.current.records).toMatchObject([{ isLoading: false, error: null }]));
  expect(result.current.records[0]?.data).toMatchObject({ name: 'Jorvo & Streaming', slots: undefined });
  app.answers[`${plans}/productCatalog`] = catalog;
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.records[0]?.data.slots).toBeDefined());
});

test.each([
  ['defaultSetup', /Could not load services.*Fixed TV channels/s, /selected|Fjellflix/],
  ['productCatalog', /Could not load services.*Fixed TV channels/s, /selected/],
  ['metadata', /Could not load services.*25 of 30 selected.*Fixed TV channels/s, undefined],
  ['subscription', /Could not load services.*Fixed TV channels/s, /selected/],
])('where %s can’t be read, the cards concerned say so', async (part, expected, wrong) => {
  const failing =
    part === 'subscription' ? 'GET /tv-content/v1/tuvra/subscriptions/61200431' : `${plans}/${part}`;
  const { wrapper } = makeTestApp({ ...answers(), [failing]: undefined });
  const { result } = renderHook(useTv, { wrapper, initialProps: { id: '61200431' } });
  const read = () =>
    textsOf(result.current.rows)
      .flatMap((props) => Object.values(props ?? {}))
      .join('\n');
  await waitFor(() => expect(read()).toMatch(expected));
  if (wrong) expect(read()).not.toMatch(wrong);
});

test.each(['61200431', 'X'])('a failed refresh leaves the cards of %s as they were', async (id) => {
  const app = makeTestApp({
    ...answers(),
    // The service may leave an empty list out.
    'GET /tv-content/v1/tuvra/subscriptions/61200431': { ...subscription, subscribedProducts: undefined },
  });
  const { result } = renderHook(useTv, { wrapper: app.wrapper, initialProps: { id } });
  await waitFor(() => expect(result.current.records[0]?.data.slots).toBeDefined());
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  const shown = textsOf(result.current.rows);
  for (const path of Object.keys(answers())) app.answers[path as keyof typeof app.answers] = undefined;
  await act(() => result.current.refetch());
  expect(textsOf(result.current.rows)).toEqual(shown);
});

test('who asks again for channels that could not be read sees that they are being read', async () => {
  const list = 'GET /tv-content/v1/tv-subscriptions';
  const app = makeTestApp({ [list]: refuse(503) });
  app.show(FixedChannelsOverviewScreen, { subscriptionId: '61200431' });
  await screen.findByText('Try again');
  app.answers[list] = neverAnswer;
  await comeBackAfter(1);
  await press('Try again');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('who asks again for services that could not be read sees that they are being read', async () => {
  const path = 'GET /tv-content/v1/tuvra/subscriptions/61200431';
  const app = makeTestApp({ ...answers(), [path]: refuse(503) });
  const { result } = renderHook(useTv, { wrapper: app.wrapper, initialProps: { id: '61200431' } });
  const shown = () => result.current.rows.map(({ key }) => key);
  await waitFor(() => expect(shown()).toEqual(['tv_services_error', 'tv_fixed_channels_card']));
  app.answers[path] = neverAnswer;
  act(() => void result.current.refetch());
  await waitFor(() => expect(shown()).toEqual(['tv_services_loading', 'tv_fixed_channels_card']));
});

test('a subscription that can not be read keeps its name and address, without figures', async () => {
  const { 'GET /tv-content/v1/tuvra/subscriptions/61200431': _, ...others } = answers();
  const { wrapper } = makeTestApp(others);
  const { result } = renderHook(() => useGetTuvraSubscriptionsData(true), { wrapper });
  await waitFor(() => expect(result.current[0]?.isLoading).toBe(false));
  expect(result.current[0]).toMatchObject({
    error: { httpStatus: '400' },
    data: { address: subscription?.address, slots: undefined },
  });
});

test('the tips can be dismissed on the front page, and are gone everywhere', async () => {
  const { wrapper } = makeTestApp();
  const { result } = renderHook(
    () => [useJorvoTipsCard(), useJorvoTipsCard({ dismissable: true })].map((card) => card?.props),
    { wrapper },
  );
  const [fixed, dismissable] = result.current as { onDismiss?: () => void }[];
  expect(fixed?.onDismiss).toBeUndefined();
  act(() => dismissable?.onDismiss?.());
  expect(result.current).toEqual([undefined, undefined]);
});

test.each([
  ['Download', [], /\/tv-app/],
  ['Open', ['jorvo'], /^jorvo:/],
])('the TV app: %s', async (label, installedApps, address) => {
  const { visits, wrapper } = makeTestApp();
  setDevice({ installedApps });
  const { result } = renderHook(() => useGetJorvoApp('Jorvo'), { wrapper });
  await waitFor(() => expect(textsOf([result.current])).toMatchObject([{ title: 'Jorvo app' }, { label }]));
  result.current.props.onPress?.();
  await waitFor(() => expect(visits).toEqual([[expect.stringMatching(address)]]));
});
