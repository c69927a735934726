import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen as shown } from '@testing-library/react';
import axios, { type AxiosRequestConfig } from 'axios';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { currentLanguage$ } from '@/core/texts/getString';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 2000 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** Shows a screen in English to a customer for whom the service API answers as told; what it has no answer for fails. */
export function showScreen(
  screen: ReactElement,
  answers: Record<string, unknown> = {},
  locator = new TestServiceLocator(),
) {
  currentLanguage$.set('en');
  const writes: string[] = [];
  jest.spyOn(axios, 'request').mockImplementation(async ({ method, url = '', data }: AxiosRequestConfig) => {
    if (method !== 'GET') writes.push(`${method} ${url} ${data}`);
    const answer = answers[`${method} ${url}`];
    if (answer === undefined) throw { errorCode: 400004, description: 'Refused', httpStatus: 400 };
    return { data: answer };
  });
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  render(
    <ServiceLocatorContext value={locator}>
      <QueryClientProvider client={client}>
        <SafeAreaProvider initialMetrics={metrics}>
          <KvadraProvider>{screen}</KvadraProvider>
        </SafeAreaProvider>
      </QueryClientProvider>
    </ServiceLocatorContext>,
  );
  return { client, preferences: locator.getPreferencesService(), writes };
}

/** The control that a text belongs to. Asking for it by role and name takes seconds on a whole screen. */
export function controlOf(text: string | RegExp): Element {
  const control = shown.getByText(text).closest('[role=button], [role=radio], [role=switch]');
  if (!control) throw new Error(`${text} belongs to no control`);
  return control;
}

/** As much of the navigation as the screens use; tells where they went. */
export function makeNavigation() {
  const visited: unknown[][] = [];
  const go = (...place: unknown[]) => visited.push(place);
  return {
    visited,
    navigation: { navigate: go, push: go, replace: go, popTo: go, isFocused: () => true } as never,
  };
}
