import { render, screen } from '@testing-library/react';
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
