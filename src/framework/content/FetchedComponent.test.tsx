import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { updates } from '@/platform/updates';
import { ScreenBoundary } from '../navigation/ScreenBoundary';
import { FetchedComponent } from './FetchedComponent';

const Film = ({ name }: { name: string }) => name;

test('draws a component whose code came for a neighbour just after the first draw', () => {
  const code = Promise.resolve(Film);
  // Calls back at once, so that the code is there before the second component asks for it.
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

test.each([
  ['fetches it', true, [Film], 'Fjord', 0],
  ['loads the newer version that has replaced it', true, [], 'Something went wrong', 1],
  ['changes nothing while the server doesn’t answer', false, [], 'Something went wrong', 0],
])(
  'a screen whose code can’t be fetched says so, and "Try again" %s',
  async (_, isServerThere, code, text, reloads) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const reload = jest.spyOn(updates, 'reload').mockReset().mockResolvedValue();
    // The browser may have saved the page.
    globalThis.fetch = jest.fn(
      async (_, options) => ({ ok: isServerThere || options?.cache !== 'no-store' }) as Response,
    );
    const load = jest.fn().mockRejectedValueOnce(new Error('gone'));
    load.mockImplementation(async () => code[0] ?? Promise.reject(new Error('gone')));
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
    expect(reload).not.toHaveBeenCalled();
    await act(async () => fireEvent.click(again));
    expect(screen.getByText(text)).toBeTruthy();
    expect(reload).toHaveBeenCalledTimes(reloads);
  },
);
