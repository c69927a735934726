import { act, screen } from '@testing-library/react';
import { isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { FeatureFlagScreen } from './FeatureFlagScreen';

const tv = '_featureFlagShowTVOverride';

test('a flag is overridden by a press, and reset to the operator’s value', async () => {
  const { show, preferences } = makeTestApp();
  preferences.set('_devMode', true);
  show(FeatureFlagScreen);
  await press('Show TV tab on frontPage');
  expect(preferences.get(tv)).toBe(false);
  await press('reset');
  expect(preferences.get(tv)).toBeUndefined();
});

test('a user who may only see flags sees those that a test configuration has set', async () => {
  const { show, preferences } = makeTestApp();
  preferences.set('_featureFlagOnlyDevMode', true);
  preferences.set(tv, true);
  show(FeatureFlagScreen);
  await screen.findByText('Show TV tab on frontPage');
  expect(screen.queryByText('Show Lyndaro features')).toBeNull();
  expect(screen.queryByText(/Development Flags/)).toBeNull();
});

test('retries can’t be switched off against production', async () => {
  const { show, preferences } = makeTestApp();
  preferences.set('_devMode', true);
  preferences.set('_selectedBackend', 'preprod');
  preferences.set('_devDisableQueryRetries', true);
  show(FeatureFlagScreen);
  const label = 'Disable query retries in development';
  await screen.findByText(label);
  expect(isDisabled(label)).toBe(true);
  expect(preferences.get('_devDisableQueryRetries')).toBe(false);
  act(() => preferences.set('_selectedBackend', 'test'));
  expect(isDisabled(label)).toBe(false);
});
