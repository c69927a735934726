import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { ScreenBoundary } from './ScreenBoundary';

const read = jest.fn<unknown, []>(() => ({}));

function Phones() {
  const { data } = useQuery({
    queryKey: ['phones'],
    queryFn: async () => read() as string[],
    staleTime: 1e6,
  });
  return data ? data.map((name) => name) : 'Loading';
}

test('after a malformed answer, each press of "Try again" sends the request once', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const client = new QueryClient();
  client.setQueryData(['phones'], {});
  render(
    <QueryClientProvider client={client}>
      <KvadraProvider>
        <ScreenBoundary>
          <Phones />
        </ScreenBoundary>
      </KvadraProvider>
    </QueryClientProvider>,
  );
  const tryAgain = async () => fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(client.getQueryCache().getAll()).toEqual([]));
  await tryAgain();
  await tryAgain();
  await screen.findByRole('button', { name: 'Try again' });
  expect(read).toHaveBeenCalledTimes(2);

  read.mockReturnValue(['Fjord 5']);
  await tryAgain();
  await screen.findByText('Fjord 5');
  client.clear();
});
