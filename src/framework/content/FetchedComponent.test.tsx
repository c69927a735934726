import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { ScreenBoundary } from '../navigation/ScreenBoundary';
import { FetchedComponent } from './FetchedComponent';

const Film = ({ name }: { name: string }) => name;

test('draws a component whose code came for a neighbour just after the first draw', () => {
  const code = Promise.resolve(Film);
  // Has come as soon as the first of the two asks for it.
  jest.spyOn(code, 'then').mockImplementation((onCome) => {
    onCome?.(Film);
    return code as never;
  });
  const load = () => code;
  render(
    <>
      <FetchedComponent load={load} props={{ name: 'Fjord' }} />
      <FetchedComponent load={load} props={{ name: 'Fjell' }} />
    </>,
  );
  expect(screen.getByText(/Fjord.*Fjell/)).toBeTruthy();
});

test('a screen whose code can’t be fetched says so, and "Try again" fetches it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Film);
  render(
    <QueryClientProvider client={new QueryClient()}>
      <KvadraProvider>
        <ScreenBoundary>
          <FetchedComponent isWholeScreen load={load} props={{ name: 'Fjord' }} />
        </ScreenBoundary>
      </KvadraProvider>
    </QueryClientProvider>,
  );
  const again = await screen.findByRole('button', { name: 'Try again' });
  await act(async () => fireEvent.click(again));
  expect(screen.getByText('Fjord')).toBeTruthy();
});
