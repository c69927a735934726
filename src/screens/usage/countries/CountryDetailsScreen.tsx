import { useWindowDimensions } from 'react-native';
import { useGetRoamingPriceList, useGetRoamingStatusByCountryCode } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import { makeCountryPicture, makePriceSections, makeTerms } from './makeCountryDetails';

/** What it costs to use a subscription in a country. */
export function CountryDetailsScreen({
  params: { msisdn, countryIso },
}: Pick<ScreenProps<'CountryDetailsScreen'>, 'params'>) {
  const { width, height } = useWindowDimensions();
  const status = useGetRoamingStatusByCountryCode(getPrefixForMsisdn(msisdn), countryIso);
  const priceList = useGetRoamingPriceList();
  const reads = [status, priceList];
  const prices = priceList.data?.roamingPrices.find(({ country }) => country.isoCountryCode === countryIso);

  const sections: ScreenSection[] = [makeCountryPicture(status.data, Math.min(width, height) / 2)];
  if (status.data) sections.push(makeTerms(status.data));
  if (prices) sections.push(...makePriceSections(prices));
  const error = reads.map(failureWithoutData).find(Boolean);
  if (error) {
    const retry = () => Promise.all(reads.map(refetchOnce));
    sections.push({ key: 'error', data: [makeReadErrorCard(error, retry)] });
  } else if (reads.some(({ isPending }) => isPending)) {
    sections.push({ key: 'loading', data: makeLoadingSection('prices') });
  }
  return <Screen layout="default" content={makeScreenContent(sections)} />;
}
