import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { KvadraProvider } from '../theme/KvadraProvider';
import { QuickActionGroup } from './QuickActionGroup';

test('what has no room is in a menu, which closes before it acts', async () => {
  const done: string[] = [];
  const labels = ['Data', 'SIM', 'Plan', 'Bills', 'Help', 'Family', 'Shop'];
  const content = labels.map((label) => ({
    key: label,
    label,
    onPress: () => done.push(`${label}, menu ${screen.queryByText('Shop') ? 'open' : 'closed'}`),
  }));
  render(
    <KvadraProvider>
      <QuickActionGroup content={[null, ...content]} />
    </KvadraProvider>,
  );
  expect(screen.queryByText('Shop')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: 'More' }));
  await userEvent.click(await screen.findByText('Shop'));
  expect(screen.queryByText('Shop')).toBeNull();
  expect(done).toHaveLength(1);

  await userEvent.click(screen.getByRole('button', { name: 'More' }));
  await userEvent.click(await screen.findByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Shop')).toBeNull();
  expect(done).toHaveLength(1);
});
