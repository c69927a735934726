import { focusManager } from '@tanstack/react-query';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { generateScopesString } from '@/access/scopes';
import { queryClient } from '@/core/cache/queryClient';
import type { AuthRecord } from '@/core/preferences/schema';
import { currentLanguage$ } from '@/core/texts/getString';
import { nativePreferencesModule } from '@/platform/preferences';
import { remoteConfigService } from '@/platform/remoteConfig';
import { device } from '@/platform/simulated-phone/device';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import { App } from './App';
import { ServiceLocatorImpl } from './ServiceLocatorImpl';
import { startUp } from './startUp';
import { languageOfSystem } from './useLanguage';

jest.mock('@/design-system/theme/loadFonts', () => ({ loadFonts: async () => {} }));

Object.assign(globalThis, { fetch: async () => ({ ok: true, json: async () => ({}) }) });

let locator: ServiceLocatorImpl;
beforeEach(() => {
  localStorage.clear();
  currentLanguage$.set(undefined);
  jest.spyOn(remoteConfigService, 'fetchAndActivate').mockResolvedValue(true);
  const { create } = ServiceLocatorImpl;
  jest.spyOn(ServiceLocatorImpl, 'create').mockImplementation(async () => {
    locator = await create();
    return locator;
  });
});
afterEach(() => {
  cleanup();
  queryClient.clear();
  jest.restoreAllMocks();
});

test('speaks the saved language, and after a change draws every text anew', async () => {
  nativePreferencesModule.setPreference('language', '"en"');
  render(<App />);
  await screen.findByText('Welcome');
  queryClient.setQueryData(['plan'], 'A text in English');
  act(() => locator.getPreferencesService().set('language', 'nb'));
  expect(screen.queryByText('Welcome')).toBeNull();
  expect(queryClient.getQueryState(['plan'])?.isInvalidated).toBe(true);
  await screen.findByText('Velkommen');
});

test('without a choice it speaks the system’s language; a reset starts over', async () => {
  device.set({ language: 'nn-NO' });
  render(<App />);
  await screen.findByText('Velkommen');
  act(() => locator.getPreferencesService().set('language', 'en'));
  await screen.findByText('Welcome');
  queryClient.setQueryData(['old'], 'hers');
  await act(() => locator.resetApp());
  await screen.findByText('Velkommen');
  expect(queryClient.getQueryData(['old'])).toBeUndefined();
});

test('who takes over the login of another finds none of their pages', async () => {
  render(<App />);
  await screen.findByText('Velkommen');
  sessionStorage.setItem('page:1', '{"msisdn":"4742000001"}');
  window.history.replaceState(null, '', '/subscription-summary/4742000001');
  jest.spyOn(axios, 'request').mockRejectedValue(new Error('down'));
  await act(() => locator.resetApp({ nextLogin: { idToken: '', accessToken: '' } as AuthRecord }));
  await waitFor(() => expect(JSON.stringify({ ...sessionStorage, ...location })).not.toContain('4742000001'));
});

test('offers another try when the preferences can’t be read', async () => {
  const read = jest
    .spyOn(nativePreferencesModule, 'getPreferences')
    .mockRejectedValueOnce(new Error('locked'));
  render(<App />);
  fireEvent.click(await screen.findByText('Try again'));
  await waitFor(() => expect(read).toHaveBeenCalledTimes(2));
  await screen.findByText('Velkommen');
});

test('it is in use again after Android has opened its window anew', async () => {
  startUp();
  const { unmount } = render(<App />);
  await screen.findByText('Velkommen');
  act(() => simulatedAppState.setInBackground(true));
  expect(focusManager.isFocused()).toBe(false);
  // The system reports the return before anything is mounted in the new window.
  unmount();
  simulatedAppState.setInBackground(false);
  render(<App />);
  await screen.findByText('Velkommen');
  expect(focusManager.isFocused()).toBe(true);
});

test('answers that make no sense leave the tabs and the way to the settings', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(axios, 'request').mockResolvedValue({ data: { a: 1 } });
  render(<App />);
  await screen.findByText('Velkommen');
  act(() => {
    const preferences = locator.getPreferencesService();
    preferences.set('auth', { idToken: '', accessToken: '' } as AuthRecord);
    preferences.set('authScopesInfo', { timestamp: '', appVersion: '', scopes: generateScopesString() });
  });
  fireEvent.click(await screen.findByLabelText('Innstillinger', undefined, { timeout: 15_000 }));
  expect(await screen.findByText('Logg ut', undefined, { timeout: 15_000 })).toBeTruthy();
  expect(document.querySelectorAll('[role=tab]')).toHaveLength(4);
});

test.each([
  ['nb-NO', 'nb'],
  ['nn-NO', 'nb'],
  ['no_NO', 'nb'],
  ['NB', 'nb'],
  ['sv-SE', 'en'],
  ['en', 'en'],
])('a system in %s gives %s', (tag, language) => expect(languageOfSystem(tag)).toBe(language));
