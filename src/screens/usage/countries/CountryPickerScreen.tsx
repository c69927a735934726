import { useDeferredValue, useLayoutEffect, useState } from 'react';
import { useGetAllCountries } from '@/api-client';
import type { Country } from '@/api-client/services/countries/types';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { getCountryFlag } from '../model/countryImages';
import { getCountryName } from '../model/getCountryName';
import { useOnCountryPicked } from './countryPicker';

function makeCountryRows(
  countries: Country[],
  searchText: string,
  onPick?: (countryIso: string, name: string) => void,
): ContentItem[] {
  const found = countries.filter((country) =>
    getCountryName(country).toLowerCase().includes(searchText.trim().toLowerCase()),
  );
  return found.map((country) => {
    const { isoCodeAlpha2 } = country;
    const title = getCountryName(country);
    const onPress = onPick && (() => onPick(isoCodeAlpha2, title));
    return {
      type: 'flag',
      key: isoCodeAlpha2,
      props: { flagUri: getCountryFlag(isoCodeAlpha2), title, onPress },
    };
  });
}

/** Lets the customer choose a country for the screen that asked, which closes the picker. */
export function CountryPickerScreen({ params: { msisdn }, navigation }: ScreenProps<'CountryPickerScreen'>) {
  const countries = useGetAllCountries();
  // After a reload of the page nobody waits for the choice.
  const openPurchase = msisdn
    ? (countryIso: string, selectedCountryName: string) =>
        navigation.popTo('DataPurchaseScreen', { msisdn, countryIso, selectedCountryName })
    : undefined;
  const onPick = useOnCountryPicked() ?? openPurchase;
  const [searchText, setSearchText] = useState('');
  // Typing goes first: the whole list takes a while to draw.
  const shownSearchText = useDeferredValue(searchText);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerSearchBarOptions: {
        placeholder: getString('country_selector_search_bar_placeholder'),
        hideWhenScrolling: false,
        onChangeText: ({ nativeEvent }) => setSearchText(nativeEvent.text),
      },
    });
  }, [navigation]);

  const rows = makeCountryRows(
    countries.data ?? [],
    shownSearchText,
    // A second tap while the screen slides away would choose again.
    onPick && ((...choice) => navigation.isFocused() && onPick(...choice)),
  );
  const makeMissing = () =>
    // A search without a match can say so at once: the list of countries needn't be read again for it.
    makeMissingContent(countries.data ? [] : countries, {
      none: (say) => makeFeedbackCard(say('empty_view_default_title'), '', 'info', { isAnswer: true }),
    });
  return (
    <Screen layout="default" content={makeScreenContent([{ data: rows.length ? rows : makeMissing() }])} />
  );
}
