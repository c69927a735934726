import { getBackendFault } from '@/access/backends';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';
import { plainLine } from './plainLine';
import { handleTestConfig, installTestConfig, type TestConfig } from './testConfig';

const disclaimerText =
  "This enables test features which might show functionality that's not intened for production yet.\n\nUninstall by going to Settings -> Forget test config";

/** How many backends and flags the install button would install. */
export function countText({ backends, featureFlags }: TestConfig): string {
  if (featureFlags) return String(featureFlags.length);
  const [first, ...others] = backends;
  return first && !others.length ? `• ${plainLine(first.name)}` : `${backends.length} configs`;
}

/** Each backend with the address that logins would go to, so that nobody installs one unseen. */
const linesOf = ({ backends, featureFlags = [] }: TestConfig) => [
  ...backends.map(({ name, apiHost }) => `• ${plainLine(name)}\n${new URL(apiHost).host}`),
  ...featureFlags.map(plainLine),
];

/** Asks whether the test configuration of a link may be installed. Anybody can send one. */
export function TestConfigInstallScreen({ params, navigation }: ScreenProps<'TestConfigInstallScreen'>) {
  const preferences = usePreferencesService();
  const config = handleTestConfig(params.payload);
  const close = () => navigation.goBack();
  if (!config)
    return (
      <FeedbackLayout
        status="critical"
        title="Malformed configuration received"
        body="The test config received was not possible to read and is malformed"
        primaryFooterButton={{ label: 'Back', onPress: close }}
      />
    );
  const refused = config.backends.find(getBackendFault);
  if (refused)
    return (
      <FeedbackLayout
        status="critical"
        title="Test configuration refused"
        body={`${plainLine(refused.name)}: ${getBackendFault(refused)}`}
        primaryFooterButton={{ label: 'Back', onPress: close }}
      />
    );
  const install = () => {
    installTestConfig(config, preferences);
    close();
  };
  return (
    <FeedbackLayout
      status="info"
      title="🛠️ Test configuration received"
      body={`This adds the following config(s):\n\n${linesOf(config).join('\n')}`}
      disclaimerText={disclaimerText}
      primaryFooterButton={{ label: `Install ${countText(config)}`, onPress: install }}
      tertiaryFooterButton={{ label: 'Do not install', onPress: close }}
    />
  );
}
