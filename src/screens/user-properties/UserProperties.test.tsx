import { render, waitFor } from '@testing-library/react';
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
