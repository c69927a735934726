import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { focusManager, onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { NativeVpnService } from '@/access/vpn/NativeVpnService';
import { noteFailures } from '@/api-client/scheme/useRead';
import { ServiceLocatorContext, useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { networkState$, useInitializeNetworkState } from '@/core/networkState';
import { PermissionsServiceImpl } from '@/core/permissions/PermissionsServiceImpl';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { isRouteName, routeNames } from '@/framework/navigation/routes';
import { tabs } from '@/framework/navigation/tabs';
import { links } from '@/platform/links';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { remoteConfigService } from '@/platform/remoteConfig';
import { type DevicePatch, device } from '@/platform/simulated-phone/device';
import { PaymentFollower } from '@/screens/payments/PaymentFollower';
import { type Answers, serveAnswers } from './serveAnswers';
import './configureTests';

beforeEach(() => {
  currentLanguage$.set('en');
  device.reset();
  device.set({ language: 'en-GB' });
  networkState$.set({ isConnected: true, isNotOnWifi: false });
  onlineManager.setOnline(true);
  setRemoteConfig({});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Flags and other values of the remote configuration, until the end of the test. */
export function setRemoteConfig(changes: Partial<typeof defaults>) {
  void remoteConfigService.setDefaults({ ...defaults, ...changes });
}

/** Changes the simulated phone, as in `setDevice({ network: 'offline' })`. */
export const setDevice = (changes: DevicePatch) => act(() => device.set(changes));

/** The customer leaves the app and comes back to the same screen. The clock then stands still until the test ends. */
export async function comeBackAfter(minutes: number) {
  const now = Date.now() + minutes * millisecondsInMinute;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  await act(async () => focusManager.setFocused(false));
  await act(async () => focusManager.setFocused(true));
}

/** Where the app went: a route's name with its parameters, the address of a page or another app, or "back". */
export type Visit = [place: string, params?: unknown];

interface StackRoute {
  name: string;
  params?: object;
}

interface Place {
  /** The screens under the one that is shown. */
  below?: StackRoute[];
  /** The route's key, where a test tells several apart. */
  key?: string;
  /** The path of the link that opened the screen. */
  path?: string;
}

type ParamsOf<Props> = Props extends { params: infer Params }
  ? object extends Params
    ? [params?: Params, place?: Place]
    : [params: Params, place?: Place]
  : [params?: undefined, place?: Place];

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 2000 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const Stack = createNativeStackNavigator<ParamListBase>();
const Content = createContext<ReactNode>(null);
const ContentUnderTest = () => useContext(Content);
const Nothing = () => null;
const screenBelow = 'ScreenBelow';

function FollowSimulatedNetwork() {
  const locator = useServiceLocator();
  useInitializeNetworkState(locator.getVpnService(), locator.getPermissionsService());
  return null;
}

/**
 * An app in English, on a simulated phone (`setDevice`), whose service API gives `answers`. `show` draws a screen in
 * it; hooks and single components take its `wrapper`.
 */
export function makeTestApp(answers: Answers = {}) {
  const { requests, writes } = serveAnswers(answers);
  const locator = new TestServiceLocator();
  const vpn = new NativeVpnService(false, undefined, [], []);
  const permissions = new PermissionsServiceImpl();
  locator.getVpnService = () => vpn;
  locator.getPermissionsService = () => permissions;
  const client = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Infinity, networkMode: 'offlineFirst' } },
  });
  noteFailures(client.getQueryCache());

  const navigation = createNavigationContainerRef<ParamListBase>();
  const visits: Visit[] = [];
  navigation.addListener('__unsafe_action__', ({ data: { action } }) => {
    const { name, params } = (action.payload ?? {}) as { name?: string; params?: object };
    if (name) visits.push(params ? [name, params] : [name]);
    else if (/^(GO_BACK|POP|POP_TO_TOP)$/.test(action.type)) visits.push(['back']);
  });
  const leaveFor = async (address: string) => {
    if (!(await links.canOpen(address))) throw new Error('No app on this phone opens the address');
    visits.push([address]);
  };
  jest.spyOn(links, 'open').mockImplementation(leaveFor);
  jest.spyOn(nativeUtilModule, 'openUrlSharingSystemBrowserContext').mockImplementation(leaveFor);
  let shown: { name: string; params?: object; key?: string; path?: string } = { name: 'UnderTest' };
  let below: StackRoute[] = [{ name: screenBelow }];

  const wrapper = ({ children }: { children: ReactNode }) => {
    const places = new Set([
      ...below.map(({ name }) => name),
      ...routeNames,
      ...tabs.map(({ name }) => name),
      shown.name,
    ]);
    return (
      <ServiceLocatorContext value={locator}>
        <QueryClientProvider client={client}>
          <SafeAreaProvider initialMetrics={metrics}>
            <KvadraProvider>
              <FollowSimulatedNetwork />
              <Content value={children}>
                <NavigationContainer
                  ref={navigation}
                  initialState={{ index: below.length, routes: [...below, shown] }}
                >
                  <Stack.Navigator screenOptions={{ headerShown: false }}>
                    {[...places].map((name) => (
                      <Stack.Screen
                        key={name}
                        name={name}
                        component={name === shown.name ? ContentUnderTest : Nothing}
                      />
                    ))}
                  </Stack.Navigator>
                </NavigationContainer>
              </Content>
              <PaymentFollower />
            </KvadraProvider>
          </SafeAreaProvider>
        </QueryClientProvider>
      </ServiceLocatorContext>
    );
  };

  /** Draws a screen as the app does: on its own route, above another screen. */
  function show<Props>(Screen: ComponentType<Props>, ...[params, place]: ParamsOf<Props>) {
    const AnyScreen = Screen as ComponentType<{ params: object; navigation: unknown }>;
    const Shown = () => <AnyScreen params={useRoute().params ?? {}} navigation={useNavigation()} />;
    const [name = Screen.name] = [Screen.name, Screen.name.replace(/Screen$/, '')].filter(isRouteName);
    const { below: under = [{ name: screenBelow }], ...route } = place ?? {};
    below = under;
    shown = { name, params: params as object | undefined, ...route };
    return render(<Shown />, { wrapper });
  }

  return {
    /** The names of the open screens, the lowest first. */
    getStack: () => navigation.getRootState()?.routes.map(({ name }) => name),
    /** May be changed at any time. */
    answers,
    client,
    locator,
    /** To go back, to look at the current route or to change its parameters, inside of `act`. */
    navigation,
    preferences: locator.getPreferencesService(),
    requests,
    show,
    visits,
    vpn,
    wrapper,
    writes,
  };
}

type Navigation = ReturnType<typeof makeTestApp>['navigation'];

/** For `test.each`: where a screen may be when an answer comes late. */
export const waysToLeave: [place: string, leave: (navigation: Navigation) => void][] = [
  ['closed', (navigation) => navigation.goBack()],
  ['beneath another one', (navigation) => navigation.navigate('Shop')],
];
