import { recorder } from './recorder';
import { settings } from './settings';
import type { CrashReporter } from './types';

type Sentry = typeof import('@sentry/react-native');
type NavigationIntegration = ReturnType<Sentry['reactNavigationIntegration']>;

let loading: Promise<{ sentry: Sentry; navigation: NavigationIntegration }> | undefined;

const withoutQuery = (address: unknown) =>
  typeof address === 'string' ? address.replace(/[?#].*$/, '') : address;

async function start(dsn: string) {
  const sentry = await import('@sentry/react-native');
  const navigation = sentry.reactNavigationIntegration();
  sentry.init({
    dsn,
    environment: 'prod',
    enabled: true,
    tracesSampleRate: 0.25,
    patchGlobalPromise: false,
    integrations: [navigation],
    // Addresses of a login carry its code.
    beforeBreadcrumb: (breadcrumb) => ({
      ...breadcrumb,
      data: breadcrumb.data && { ...breadcrumb.data, url: withoutQuery(breadcrumb.data.url) },
    }),
  });
  return { sentry, navigation };
}

/** Calls run in their order once the reporter has been loaded; without a destination they are only recorded. */
function call(
  operation: keyof CrashReporter,
  values: unknown[],
  send: (reporter: { sentry: Sentry; navigation: NavigationIntegration }) => void,
) {
  if (loading) loading.then(send).catch((error) => console.warn('Crash reporting failed:', error));
  else recorder.record('crashReporter', operation, ...values);
}

export const crashReporter: CrashReporter = {
  init() {
    if (settings.crashReporting) loading ??= start(settings.crashReporting);
    else recorder.record('crashReporter', 'init');
  },
  setTag: (name, value) => call('setTag', [name, value], ({ sentry }) => sentry.setTag(name, value)),
  setExtra: (name, value) => call('setExtra', [name, value], ({ sentry }) => sentry.setExtra(name, value)),
  captureException: (error, extra) =>
    call('captureException', [error, extra], ({ sentry }) => sentry.captureException(error, { extra })),
  registerNavigation: (container) =>
    call('registerNavigation', [], ({ navigation }) => navigation.registerNavigationContainer(container)),
  crash: () => call('crash', [], ({ sentry }) => sentry.nativeCrash()),
};
