import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { fill, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { SearchUserScreen } from './SearchUserScreen';

const register = 'GET /customers/v1/search';

async function search(answer: object | undefined) {
  let give = () => {};
  const app = makeTestApp({
    [register]: () => new Promise((resolve) => (give = () => resolve(answer))),
  });
  const { unmount } = app.show(SearchUserScreen, { msisdn: '42000001' });
  await fill('First name', 'Ada');
  await fill('Surname', 'Li');
  await press(/^Date of birth/);
  fireEvent.click(screen.getByText('OK'));
  await fill('Postal code', '0150');
  await press('Save');
  await waitFor(() => expect(app.requests).toHaveLength(1));
  return { ...app, unmount, give: () => act(async () => give()) };
}

test.each([
  [{ userId: 'u1', customerIds: {} }, 'UserSelectionScreen', { msisdn: '42000001' }],
  [undefined, 'FeedbackScreen', { title: 'No available users', nextScreen: 'popThis' }],
])('the answer %j leads to %s', async (answer, name, params) => {
  const { give, visits } = await search(answer);
  await give();
  await waitFor(() => expect(visits).toMatchObject([[name, params]]));
});

test('a search that was left shows no result on another page', async () => {
  const { give, unmount, visits } = await search(undefined);
  unmount();
  await give();
  expect(visits).toEqual([]);
});
