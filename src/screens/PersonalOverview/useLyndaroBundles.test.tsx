import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { makeHouse } from '@/screens/Security/testing/makeHouse';
import { useLyndaroBundles } from './useLyndaroBundles';

afterEach(() => jest.restoreAllMocks());

const list = '/lyndaro/v1/me/bundles';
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
  const house = await makeHouse(answers);
  const { result } = renderHook(() => useLyndaroBundles(undefined), { wrapper: house.wrapper });
  await waitFor(() => expect(result.current.lyndaroResult.isLoading).toBe(false));
  return { answers: house.answers, result };
};

test('bundles stay while a service that joined them is asked for', async () => {
  const { answers, result } = await show({
    [list]: bundlesWith('ONE'),
    [`${list}/b1/status/partner/ONE`]: active,
  });
  expect(result.current.lyndaroResult.content).toHaveLength(1);

  const answer = jest.mocked(axios.request).getMockImplementation();
  jest
    .mocked(axios.request)
    .mockImplementation(
      (config) => (config.url?.endsWith('/TWO') ? new Promise(() => {}) : answer?.(config)) as never,
    );
  answers[list] = bundlesWith('ONE', 'TWO');
  await act(async () => result.current.refetch?.());
  expect(result.current.lyndaroResult).toMatchObject({
    isLoading: true,
    content: [{ displayItem: { details: '1 of 2 services activated' } }],
  });
});

test('a list that could not be read is asked for again', async () => {
  const { answers, result } = await show();
  expect(result.current.lyndaroResult).toMatchObject({ content: [], error: expect.any(Error) });
  answers[list] = bundlesWith('ONE');
  await act(async () => result.current.refetch?.());
  await waitFor(() => expect(result.current.lyndaroResult.content).toHaveLength(1));
});

test('services whose names could not be read say so until they are', async () => {
  const { answers, result } = await show({
    [list]: bundlesWith('ONE'),
    [`${list}/b1/status/partner/ONE`]: active,
  });
  const shown = () => JSON.stringify(result.current.lyndaroServices);
  await waitFor(() => expect(shown()).toContain('Could not load services'));
  answers['/lyndaro/v1/bff/productcontent'] = { contents: [{ partnerId: 'ONE', partnerName: 'Film One' }] };
  await act(async () => result.current.refetch?.());
  await waitFor(() => expect(shown()).toContain('Film One'));
});
