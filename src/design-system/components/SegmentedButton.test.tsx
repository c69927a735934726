import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { KvadraProvider } from '../theme/KvadraProvider';
import { SegmentedButton } from './SegmentedButton';
import { SegmentedButtonGroup } from './SegmentedButtonGroup';

const segments = [
  { label: 'Private', accessibilityLabel: '' },
  { label: 'Business' },
  { label: 'Off', disabled: true },
];

test.each([SegmentedButton, SegmentedButtonGroup])(
  'tells which one is chosen and asks for another',
  async (Choice) => {
    const onChange = jest.fn();
    render(
      <KvadraProvider>
        <Choice segments={segments} selectedIndex={0} onChange={onChange} accessiblityHintSeparator="of" />
      </KvadraProvider>,
    );
    expect(screen.getAllByRole('button', { pressed: true }).map(({ textContent }) => textContent)).toEqual([
      'Private',
    ]);
    await userEvent.click(screen.getByRole('button', { name: 'Business' }));
    await userEvent.click(screen.getByRole('button', { name: 'Off' }));
    expect(onChange.mock.calls).toEqual([[1]]);
  },
);

test('each segment tells its place', () => {
  render(
    <KvadraProvider>
      <SegmentedButton
        segments={segments}
        selectedIndex={9}
        onChange={() => undefined}
        accessiblityHintSeparator="of"
      />
    </KvadraProvider>,
  );
  expect(screen.getByRole('button', { name: 'Private' }).getAttribute('aria-description')).toBe('1 of 3');
  expect(screen.queryByRole('button', { pressed: true })).toBeNull();
});
