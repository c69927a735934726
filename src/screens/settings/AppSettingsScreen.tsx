import { useTrackSettings } from '@/access/analytics/events';
import { setCustomValueForFeedback } from '@/access/surveys';
import type { Preferences } from '@/core/preferences/schema';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { useSystemColorScheme } from '@/design-system/theme/system';
import { Screen } from '@/framework/content/Screen';
import { now } from '@/platform/clock';
import {
  usePossiblePrimaryAddressIdentifiers,
  usePossiblePrimaryFixedSubscriptions,
  usePossiblePrimarySubscriptions,
} from '@/screens/subscriptions/model/usePossiblePrimarySubscriptions';
import { makeAddressChoices } from './makeAddressChoices';
import { makeAppSettingsContent } from './makeAppSettingsContent';

/** Each choice is stored at once; the root of the app follows the preferences. */
export function AppSettingsScreen() {
  const isMirrored = useFeature('featureFlagCustomerSettingsMigration');
  const [darkMode, setDarkMode] = usePreference('darkMode', isMirrored);
  const [language, setLanguage] = usePreference('language', isMirrored);
  const [primary, setPrimary] = usePreference('onboardingValues', isMirrored);
  const isSystemDark = useSystemColorScheme() === 'dark';
  const trackChange = useTrackSettings();

  const subscriptions = usePossiblePrimarySubscriptions();
  const fixedSubscriptions = usePossiblePrimaryFixedSubscriptions();
  const { data: addressIds } = usePossiblePrimaryAddressIdentifiers();

  const chooseDarkMode = (mode: Preferences['darkMode']) => {
    trackChange('darkMode', darkMode, mode);
    setDarkMode(mode);
    const isDark = mode === 'system' ? isSystemDark : mode === 'on';
    setCustomValueForFeedback({ key: 'app_color', value: isDark ? 'Mørkt' : 'Lyst' });
  };
  const chooseLanguage = (chosen: Preferences['language']) => {
    trackChange('language', language, chosen);
    setLanguage(chosen);
    setCustomValueForFeedback({ key: 'app_language', value: chosen });
  };
  const choosePrimary = (choice: Omit<NonNullable<Preferences['onboardingValues']>, 'lastChanged'>) =>
    setPrimary((current) => ({
      primaryMobileSubscription: current?.primaryMobileSubscription,
      primaryFixedAddress: current?.primaryFixedAddress,
      ...choice,
      lastChanged: new Date(now()),
    }));

  return (
    <Screen
      layout="default"
      content={makeAppSettingsContent({
        darkMode,
        language,
        primary,
        subscriptions,
        addresses: {
          ...fixedSubscriptions,
          data: fixedSubscriptions.data && makeAddressChoices(addressIds, fixedSubscriptions.data),
        },
        chooseDarkMode,
        chooseLanguage,
        chooseSubscription: ({ msisdn, name, roles, subscriptionType }) => {
          choosePrimary({ primaryMobileSubscription: msisdn });
          setCustomValueForFeedback({ key: 'primary_subscription', value: name });
          setCustomValueForFeedback({ key: 'primary_sub_role', value: roles.join(',') });
          setCustomValueForFeedback({ key: 'primary_sub_type', value: subscriptionType });
        },
        chooseAddress: (primaryFixedAddress) => choosePrimary({ primaryFixedAddress }),
      })}
    />
  );
}
