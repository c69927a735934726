import { act, render, waitFor } from '@testing-library/react';
import { getGetMobileSubscriptionsQueryKey } from '@/api-client';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { UserProperties } from './UserProperties';

test('the customer is described once, and nothing is read for it afterwards', async () => {
  const { client, locator, wrapper } = makeTestApp();
  const setUserProperties = jest.spyOn(locator.getAnalyticsService(), 'setUserProperties');
  client.setQueryData(getGetMobileSubscriptionsQueryKey(), []);
  render(<UserProperties />, { wrapper });
  await waitFor(() => expect(setUserProperties).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(client.getQueryCache().findAll({ type: 'active' })).toHaveLength(0));
});

test('nothing is read for it while a page still reads', async () => {
  jest.useFakeTimers();
  const { client, wrapper } = makeTestApp();
  client.setQueryData(getGetMobileSubscriptionsQueryKey(), []);
  client.prefetchQuery({ queryKey: ['page'], queryFn: () => new Promise(() => {}) });
  render(<UserProperties />, { wrapper });
  const readCount = () => client.getQueryCache().getAll().length;
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(readCount()).toBe(2);
  await act(() => client.cancelQueries({ queryKey: ['page'] }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(readCount()).toBeGreaterThan(2);
});
