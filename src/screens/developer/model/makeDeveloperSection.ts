import { getNeedsScopeUpdate } from '@/access/scopes';
import { copyToClipboard } from '@/core/copyToClipboard';
import type { AuthService } from '@/core/locator/AuthService';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import type { UIIconName } from '@/design-system/icons';
import type { ScreenSection, StackItem } from '@/framework/content/types';
import type { AppNavigationProp, AppParams } from '@/framework/navigation/types';
import { crashReporter } from '@/platform/crashReporter';
import { showDialog } from '@/platform/dialog';
import { updates } from '@/platform/updates';
import { makeDeveloperCard } from '../makeDeveloperCard';
import type { developerRoutes } from '../routes';

export type RefreshStatus = 'Idle' | 'Refreshing' | 'Success' | 'Failure';

export interface DeveloperTools {
  navigation: Pick<AppNavigationProp, 'push'>;
  preferences: PreferencesService;
  authService: Pick<AuthService, 'getAccessToken'>;
  /** How the last renewal of the login's tokens went. */
  refreshStatus: RefreshStatus;
  setRefreshStatus: (status: RefreshStatus) => void;
}

/** The screens of the tools: those without parameters. */
type Tool = {
  [Name in keyof typeof developerRoutes]: undefined extends AppParams[Name] ? Name : never;
}[keyof typeof developerRoutes];

interface Card {
  key: string;
  title: string;
  tagline?: string;
  icon?: UIIconName;
  isInteractive?: boolean;
  onPress?: () => void;
}

const makeToolCard = ({ key, title, tagline, icon, isInteractive = true, onPress }: Card): StackItem =>
  makeDeveloperCard(
    key,
    [
      {
        type: 'titleTagline',
        key: `${key}_row`,
        props: { title, tagline, isInteractive, interactiveIcon: icon },
      },
    ],
    onPress,
  );

const describeError = (error: unknown) =>
  error instanceof Error ? error.message : JSON.stringify(error, undefined, 2);

async function checkForUpdate() {
  try {
    const update = await updates.check();
    if (!update) {
      showDialog('No updates available', 'this is the latest and greatest.');
      return;
    }
    showDialog('Update available', `id: ${update.id}`, [
      {
        text: 'Install now',
        style: 'destructive',
        onPress: () => void updates.fetch().then(updates.reload, reportUpdateError),
      },
      { text: 'Install on next launch', onPress: () => void updates.fetch().catch(reportUpdateError) },
      { text: 'Cancel', style: 'cancel' },
    ]);
  } catch (error) {
    reportUpdateError(error);
  }
}
const reportUpdateError = (error: unknown) => showDialog('Update error', describeError(error));

async function refreshToken({ authService, refreshStatus, setRefreshStatus }: DeveloperTools) {
  if (refreshStatus === 'Refreshing') return;
  setRefreshStatus('Refreshing');
  const status = await authService.getAccessToken(true).then(
    () => 'Success' as const,
    () => 'Failure' as const,
  );
  setRefreshStatus(status);
  setTimeout(() => setRefreshStatus('Idle'), 2000);
}

/** Leaves developer mode. What was overridden stays stored, without effect. */
const forgetConfig = (preferences: PreferencesService) =>
  showDialog(
    'Remove test config?',
    'Removing test config will erase any added test environments and will only leave the production environment. Would you like to continue?',
    [
      {
        text: 'Confirm',
        style: 'destructive',
        onPress: () => {
          preferences.set('_featureFlagOnlyDevMode', false);
          preferences.set('_devMode', false);
          preferences.set('_extraBackends', []);
        },
      },
      { text: 'Cancel', style: 'cancel' },
    ],
  );

const crash = () => {
  // Outside of React, or an error boundary would catch it.
  setTimeout(() => {
    throw new Error('fake error for test purposes');
  });
};

/** The internal tools under the settings: all of them, or with `onlyFlags` those for feature flags. */
export function makeDeveloperSection(tools: DeveloperTools, onlyFlags: boolean): ScreenSection {
  const { navigation, preferences, refreshStatus } = tools;
  const scopes = preferences.get('authScopesInfo');
  const open = (route: Tool) => () => navigation.push(route);
  const flagCards = {
    flags: makeToolCard({
      key: 'featureFlagsCard',
      title: 'Feature Flags',
      tagline: '🏴‍☠️ View and override app features',
      onPress: open('FeatureFlagScreen'),
    }),
    forget: makeToolCard({
      key: 'forgetConfigCard',
      title: 'Forget test config',
      tagline: '🗑️ Removes test config',
      icon: 'TrashcanIcon',
      onPress: () => forgetConfig(preferences),
    }),
  };
  const title = '🤖 Internal Settings';
  if (onlyFlags) return { key: 'featureFlagOnlyDevMode', title, data: Object.values(flagCards) };
  const cards = [
    makeToolCard({
      key: 'ota-updates',
      title: `Check for updates (${updates.isEmbedded ? 'Embedded Version' : 'Remote version'})`,
      tagline: '🚀 Checks for new updates',
      icon: 'CloudDownloadIcon',
      onPress: () => void checkForUpdate(),
    }),
    flagCards.flags,
    makeToolCard({
      key: 'MessagingToken',
      title: 'Messaging token',
      tagline: '📝 View and edit messaging token',
      onPress: open('MessagingSubscriptionsScreen'),
    }),
    makeToolCard({
      key: 'CustomerPreferencesCard',
      title: 'Customer preferences',
      tagline: '📝 View and edit customer preferences settings',
      onPress: open('CustomerPrefDevScreen'),
    }),
    makeToolCard({
      key: 'kvadraTestScreenCard',
      title: 'Kvadra test screen',
      tagline: '🎨 View currently installed kvadra variables',
      onPress: open('KvadraTestScreen'),
    }),
    makeToolCard({
      key: 'accessTokenCard',
      title: 'Refresh access token',
      tagline: `🔐 Status: ${refreshStatus}`,
      icon: 'RefreshIcon',
      onPress: () => void refreshToken(tools),
    }),
    makeToolCard({
      key: 'deeplinksCard',
      title: 'Deeplinks',
      tagline: '🗺️ View all deeplinks',
      onPress: open('DeeplinkOverviewScreen'),
    }),
    makeToolCard({
      key: 'RemoteconfigURLs',
      title: 'URLs in remote config',
      tagline: '🔗 View all URLs in remote config',
      onPress: open('AppConfigLinksScreen'),
    }),
    makeToolCard({
      key: 'ApiErrorEndpointDebugCard',
      title: 'API endpoint error debugger',
      tagline: '🐛 Trigger fake api errors for given APIs',
      onPress: open('ApiEndpointErrorDebuggingScreen'),
    }),
    makeToolCard({
      key: 'NativeCrashCard',
      title: 'Trigger native crash',
      tagline: '🧨 The app will crash when tapping here',
      onPress: () => crashReporter.crash(),
    }),
    makeToolCard({
      key: 'ScriptCrashCard',
      title: 'Trigger script crash',
      tagline: '🧨 The app will crash when tapping here',
      onPress: crash,
    }),
    makeToolCard({
      key: 'aal3',
      title: 'AAL3 Escalation',
      tagline: 'Test how AAL3 escalation works',
      onPress: open('AAL3TestScreen'),
    }),
    flagCards.forget,
    makeToolCard({
      key: 'userFeedbackCard',
      title: 'User feedback test screens',
      tagline: '📝 See Current feedback rules values and trigger surveys',
      onPress: open('UserFeedbackTestScreen'),
    }),
    makeToolCard({ key: 'snackbartester', title: 'Test snackbars', onPress: open('SnackTestScreen') }),
    makeToolCard({
      key: 'scopesInfo',
      title: 'Scopes',
      tagline: `Needs update: ${getNeedsScopeUpdate(scopes)}`,
      isInteractive: false,
      onPress: () => copyToClipboard(scopes?.scopes ?? 'no scopes'),
    }),
    makeToolCard({
      key: 'shortcutCard',
      title: 'Shortcut navigation',
      tagline: 'shortcut to some screens during redesign phase',
      onPress: open('DevShortcutScreen'),
    }),
  ];
  return { key: 'developerOptionsStack', title, data: cards };
}
