import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import axios from 'axios';
import type { ReactNode } from 'react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { device } from '@/platform/device';
import { remoteConfigService } from '@/platform/remoteConfig';
import { NativeVpnService } from '@/screens/Security/model/vpn/NativeVpnService';

/** Paths of the service API with their answers; every other request is refused. */
export type Answers = Record<string, unknown>;

/** An English-speaking phone with a real VPN service and a service API that answers as told. */
export async function makeHouse(answers: Answers = {}) {
  currentLanguage$.set('en');
  device.reset();
  await remoteConfigService.setDefaults(defaults);
  const requests: string[] = [];
  jest.spyOn(axios, 'request').mockImplementation(async ({ method, url = '' }) => {
    requests.push(`${method} ${url}`);
    if (!(url in answers)) throw Object.assign(new Error(`${url} is down`), { httpStatus: 400 });
    return { data: answers[url] };
  });
  const locator = new TestServiceLocator();
  const vpn = new NativeVpnService(false, undefined, [], []);
  locator.getVpnService = () => vpn;
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ServiceLocatorContext value={locator}>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </ServiceLocatorContext>
  );
  return { answers, client, locator, preferences: locator.getPreferencesService(), requests, vpn, wrapper };
}
