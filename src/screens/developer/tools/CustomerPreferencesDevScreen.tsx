import { useGetSettingsForLoggedInUser } from '@/api-client';
import {
  type CustomerPreferenceKey,
  customerPreferenceKeys,
  parseCustomerPreferences,
} from '@/core/preferences/customerSettings';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeDeveloperCard } from '../makeDeveloperCard';
import { useCustomerPreferences } from './useCustomerPreferences';

const defaults = parseCustomerPreferences({});

/** A record by its fields' names, a list by its elements. */
function describe(value: unknown): string {
  if (typeof value === 'string' || typeof value === 'number') return String(value);
  if (Array.isArray(value))
    return value
      .map((element) => (typeof element === 'object' ? JSON.stringify(element) : element))
      .join(', ');
  return typeof value === 'object' && value !== null ? Object.keys(value).join(', ') : '';
}

/** What the operator keeps of the customer's settings. */
export function CustomerPreferencesDevScreen() {
  const settings = useGetSettingsForLoggedInUser();
  const { getAllCustomerPreferences, setCustomerPreference, deleteCustomerPreference } =
    useCustomerPreferences();
  const preferences = getAllCustomerPreferences();

  const makePreferenceCard = (key: CustomerPreferenceKey) => {
    const value = preferences[key];
    if (typeof value === 'boolean') {
      const flip = () => setCustomerPreference(key)(!value);
      return makeDeveloperCard(key, [
        { type: 'switchItem', key, props: { description: key, selected: value, onPress: flip } },
      ]);
    }
    const [text, usual] = [describe(value), describe(defaults[key])];
    return makeDeveloperCard(key, [
      {
        type: 'descriptionInfoText',
        key,
        props: { description: key, info: text === usual ? `default ${usual}` : text },
      },
      text !== usual && {
        type: 'ghostButtonBlock',
        key: `${key}_cta`,
        props: {
          variant: 'right',
          primaryTitle: 'Reset',
          primaryOnPress: () => deleteCustomerPreference(key),
        },
      },
    ]);
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        settings.data
          ? { title: 'Alter customer preferences', data: customerPreferenceKeys.map(makePreferenceCard) }
          : { data: makeMissingContent(settings) },
      ])}
    />
  );
}
