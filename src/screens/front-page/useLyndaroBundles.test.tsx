import { act, renderHook, waitFor } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { getGetFacadeBundlesQueryOptions } from '@/api-client';
import { comeBackAfter, makeTestApp, setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { useLyndaroBundles } from './useLyndaroBundles';

const list = 'GET /lyndaro/v1/me/bundles';
const bundlesWith = (...partners: string[]) => ({
  subscribedBundles: [
    {
      bundleId: 'b1',
      status: 'ACTIVE',
      usedPointCount: partners.length,
      subscribedPlanVariant: partners.map((partnerId) => ({ partnerId })),
    },
  ],
});
const active = { thirdPartyStatus: { activated: true } };
const show = async (answers = {}) => {
  const app = makeTestApp(answers);
  app.client.setQueryDefaults([], { staleTime: millisecondsInMinute });
  const { result } = renderHook(() => useLyndaroBundles(undefined), { wrapper: app.wrapper });
  await waitFor(() => expect(result.current.lyndaroResult.isLoading).toBe(false));
  return { answers: app.answers, client: app.client, result };
};
test('bundles stay while a service that joined them is asked for', async () => {
  const { answers, result } = await show({
    [list]: bundlesWith('ONE'),
    [`${list}/b1/status/partner/ONE`]: active,
  });
  expect(result.current.lyndaroResult.content).toHaveLength(1);

  answers[`${list}/b1/status/partner/TWO`] = neverAnswer;
  answers[list] = bundlesWith('ONE', 'TWO');
  await act(async () => result.current.refetch?.());
  expect(result.current.lyndaroResult).toMatchObject({
    isLoading: true,
    content: [{ displayItem: { details: '– of 2 services activated' } }],
  });
});

test('a bundle that has ended is left out', async () => {
  const [held] = bundlesWith('ONE').subscribedBundles;
  const ended = { ...held, bundleId: 'b0', status: 'INACTIVE' };
  const { result } = await show({ [list]: { subscribedBundles: [ended, held] } });
  expect(result.current.lyndaroResult.content).toMatchObject([{ key: 'b1' }]);
});

test('a list that could not be read is asked for again', async () => {
  const { answers, result } = await show({ [list]: refuse(503) });
  expect(result.current.lyndaroResult).toMatchObject({
    content: [{ type: 'error' }],
    error: { httpStatus: '503' },
  });
  // Not known isn't none, also while it is asked for again.
  expect(result.current.hasLyndaro).toBeUndefined();
  answers[list] = neverAnswer;
  await act(async () => void result.current.refetch?.());
  expect(result.current).toMatchObject({ hasLyndaro: undefined, lyndaroResult: { error: null } });
});

test('a customer who is refused the list sees no error, and no offer of bundles', async () => {
  const { result } = await show({ [list]: refuse(403) });
  expect(result.current).toMatchObject({
    hasLyndaro: undefined,
    lyndaroResult: { content: [], error: null },
  });
});

test('switched-off bundles show nothing, also where another part of the app could not read them', async () => {
  setRemoteConfig({ featureFlagShowLyndaro: 'false' });
  const { client, result } = await show({ [list]: refuse(503) });
  await act(() => client.prefetchQuery(getGetFacadeBundlesQueryOptions()));
  expect(result.current.lyndaroResult).toMatchObject({ content: [], error: null });
});

test.each([
  ['the service is down', refuse(503)],
  ['a gateway doesn’t find the service', refuse(404, { httpStatus: undefined })],
])('the bundles stay when %s', async (_, failure) => {
  const { answers, result } = await show({ [list]: bundlesWith('ONE') });
  answers[list] = failure;
  await act(async () => result.current.refetch?.());
  expect(result.current).toMatchObject({ hasLyndaro: true, lyndaroResult: { content: [{ key: 'b1' }] } });
  expect(result.current.lyndaroResult.error).toBeFalsy();
});

test('services whose names could not be read say so until they are', async () => {
  const { answers, result } = await show({
    [list]: bundlesWith('ONE'),
    [`${list}/b1/status/partner/ONE`]: active,
  });
  const shown = () => JSON.stringify(result.current.lyndaroServices);
  await waitFor(() => expect(shown()).toContain('Could not load services'));
  answers['GET /lyndaro/v1/bff/productcontent'] = {
    contents: [{ partnerId: 'ONE', partnerName: 'Film One' }],
  };
  await act(async () => result.current.refetch?.());
  await waitFor(() => expect(shown()).toContain('Film One'));
});

test('a service whose status could not be read is not called inactive', async () => {
  const { answers, result } = await show({
    [list]: bundlesWith('ONE'),
    'GET /lyndaro/v1/bff/productcontent': { contents: [{ partnerId: 'ONE', partnerName: 'Film One' }] },
  });
  const shown = () => JSON.stringify([result.current.lyndaroResult.content, result.current.lyndaroServices]);
  await waitFor(() => expect(shown()).toMatch(/– of 1 services activated.*Unknown/));
  expect(shown()).not.toContain('Not activated');

  answers[`${list}/b1/status/partner/ONE`] = { thirdPartyStatus: { activated: false } };
  await act(async () => result.current.refetch?.());
  await waitFor(() => expect(shown()).toMatch(/0 of 1 services activated.*Not activated/));
});

test('what the customer activates or chooses on the web is read again when they come back', async () => {
  const status = { activated: false, partnerActivationUrl: 'https://film.example' };
  const { answers, result } = await show({
    [list]: bundlesWith('ONE'),
    'GET /lyndaro/v1/bff/productcontent': { contents: [{ partnerId: 'ONE', partnerName: 'Film One' }] },
    [`${list}/b1/status/partner/ONE`]: { thirdPartyStatus: status },
  });
  const shown = () => JSON.stringify(result.current.lyndaroServices);
  await waitFor(() => expect(shown()).toContain('Not activated'));
  answers[`${list}/b1/status/partner/ONE`] = active;
  const [service] = result.current.lyndaroServices?.[0]?.services ?? [];
  const blocks = service?.type === 'stack' ? service.props.slots.flatMap((slot) => slot.blocks) : [];
  for (const block of blocks) if (block.type === 'callToAction') block.props.onPress?.();
  await comeBackAfter(0);
  await waitFor(() => expect(shown()).not.toContain('Not activated'));

  const [card] = result.current.lyndaroResult.content;
  const [manage] = card && 'quickActions' in card ? card.quickActions : [];
  if (manage) manage.onPress?.();
  answers[list] = bundlesWith('ONE', 'TWO');
  await comeBackAfter(0);
  await waitFor(() =>
    expect(result.current.lyndaroResult.content).toMatchObject([
      { displayItem: { displayText: '2 services' } },
    ]),
  );
});

test('a customer known to have no bundles doesn’t wait for the list again', async () => {
  const { answers, client, result } = await show();
  answers[list] = refuse(404);
  await act(() => client.refetchQueries());
  expect(result.current.lyndaroResult.error).toBeNull();
  answers[list] = neverAnswer;
  await act(async () => void client.refetchQueries());
  expect(client.isFetching()).toBe(1);
  expect(result.current.lyndaroResult.isLoading).toBe(false);
});
