import { render, screen } from '@testing-library/react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { ProgressingUsage, type ProgressingUsageProps } from './ProgressingUsage';
import { UnlimitedUsage } from './UnlimitedUsage';

const usage = { title: 'Data', start: '3 GB igjen', end: '4 GB' };

test.each<[string, Partial<ProgressingUsageProps>, string, string]>([
  ['a quarter', { progress: 0.25 }, '25 %', '25'],
  ['parts of a percent', { progress: 0.125 }, '12,5 %', '13'],
  ['no stray decimals', { progress: 0.07 }, '7 %', '7'],
  ['more than the quota', { progress: 1.2 }, '120 %', '100'],
  ['own words', { progress: 0.5, accessibilityValue: { text: 'halvparten', now: 50 } }, 'halvparten', '50'],
])('a meter tells how much is used: %s', (_, props, text, now) => {
  render(
    <KvadraProvider>
      <ProgressingUsage {...usage} progress={0} {...props} />
    </KvadraProvider>,
  );
  const meter = screen.getByRole('progressbar', { name: 'Data, 3 GB igjen, 4 GB' });
  expect([meter.getAttribute('aria-valuetext'), meter.getAttribute('aria-valuenow')]).toEqual([text, now]);
});

test('the bar shows a little use larger than it is, which the words don’t', () => {
  render(
    <KvadraProvider>
      <ProgressingUsage {...usage} progress={0.001} />
    </KvadraProvider>,
  );
  const meter = screen.getByRole('progressbar');
  expect(meter.getAttribute('aria-valuetext')).toBe('0,1 %');
  expect(meter.querySelector('[style*="width: 5%"]')).toBeTruthy();
});

test('an unlimited meter has a name and no value', () => {
  render(
    <KvadraProvider>
      <UnlimitedUsage title="Tale" />
    </KvadraProvider>,
  );
  const meter = screen.getByRole('progressbar', { name: 'Tale, Unlimited' });
  expect(meter.hasAttribute('aria-valuenow')).toBe(false);
});
