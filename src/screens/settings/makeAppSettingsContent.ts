import { formatMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import type { OnboardingValues, Preferences } from '@/core/preferences/schema';
import { getAllLanguages, getLanguageName, getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem } from '@/framework/content/types';
import { type Choice, makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { Reading } from '@/screens/shared/reading/queryState';
import type { AddressChoice } from './makeAddressChoices';

export interface SubscriptionChoice {
  msisdn: string;
  name?: string;
}

interface AppSettings<S extends SubscriptionChoice> {
  darkMode: Preferences['darkMode'];
  language: Preferences['language'];
  primary?: OnboardingValues;
  subscriptions: Reading<S[]>;
  addresses: Reading<AddressChoice[]>;
  chooseDarkMode: (mode: Preferences['darkMode']) => void;
  chooseLanguage: (language: Preferences['language']) => void;
  chooseSubscription: (subscription: S) => void;
  chooseAddress: (addressId: string) => void;
}

/** Nothing when there is only one choice. */
function makeChoicesIfSeveral<Item>(
  key: string,
  { data, error, refetch }: Reading<Item[]>,
  describe: (number: number) => string,
  makeChoice: (item: Item) => Choice,
): ContentItem[] {
  if (error && !data) return [makeReadErrorCard(error, refetch, { key: `${key}Error` })];
  if (!data || data.length < 2) return [];
  return [
    {
      type: 'detailsText',
      key: 'detailSubCountText',
      props: { details: describe(data.length) },
    },
    makeChoiceCard(key, 'radioButtonItem', data.map(makeChoice)),
  ];
}

export function makeAppSettingsContent<S extends SubscriptionChoice>(settings: AppSettings<S>) {
  const { darkMode, language, primary, subscriptions, addresses } = settings;
  const system = {
    description: getString('settings_follow_system'),
    info: getString('settings_follow_system_info'),
  };
  const modes = [
    { key: 'darkModeRadio', mode: 'on', description: getString('settings_appearance_dark') },
    { key: 'lightModeRadio', mode: 'off', description: getString('settings_appearance_light') },
    { key: 'autoModeRadio', mode: 'system', ...system },
  ] as const;
  const languages = [
    ...getAllLanguages().map((code) => ({
      key: `${code}LanguageRadio`,
      code,
      description: getLanguageName(code) ?? code,
    })),
    { key: 'autoLanguageRadio', code: 'system', ...system } as const,
  ];
  return makeScreenContent([
    {
      title: getString('generic_theme'),
      data: [
        makeChoiceCard(
          'appearanceCard',
          'radioButtonItem',
          modes.map(({ mode, ...row }) => ({
            ...row,
            selected: darkMode === mode,
            onPress: () => settings.chooseDarkMode(mode),
          })),
        ),
      ],
    },
    {
      title: getString('settings_language'),
      data: [
        makeChoiceCard(
          'languageCard',
          'radioButtonItem',
          languages.map(({ code, ...row }) => ({
            ...row,
            selected: language === code,
            onPress: () => settings.chooseLanguage(code),
          })),
        ),
      ],
    },
    {
      title: getString('generic_primary_subscription'),
      data: makeChoicesIfSeveral(
        'primarySubscriptionCard',
        subscriptions,
        (number) => getString('onboarding_section_mobile_description__format', { number }),
        (subscription) => ({
          key: `${subscription.msisdn}_subscriptionRadio`,
          description: subscription.name ?? '',
          info: formatMsisdn(subscription.msisdn),
          selected: isSameNumber(primary?.primaryMobileSubscription, subscription.msisdn),
          onPress: () => settings.chooseSubscription(subscription),
        }),
      ),
    },
    {
      title: getString('onboarding_section_address_header'),
      data: makeChoicesIfSeveral(
        'primaryAddressCard',
        addresses,
        (number) => getString('onboarding_section_address_description__format', { number }),
        ({ id, addressLine = '', subscriptionNames }) => ({
          key: `${id}_fixed_subscription_radio`,
          description: addressLine,
          info: subscriptionNames.join('\n'),
          selected: primary?.primaryFixedAddress === id,
          onPress: () => settings.chooseAddress(id),
        }),
      ),
    },
  ]);
}
