import type { CountryPrices } from '@/api-client/services/mobile-roaming-price/types';
import type { RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import { capitalize } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import type { ScreenSection } from '@/framework/content/types';
import { getContinentIllustration, getCountryFlag } from '../model/countryImages';
import { hasHomePrices } from '../model/hasHomePrices';

/** The country's code stands in for a name that the service lacks. */
const nameOf = ({ countryName, countryIso }: RoamingStatus) => countryName || countryIso;

function getHeader(status: RoamingStatus): string {
  const name = nameOf(status);
  if (status.isRoamLikeHomeEnabled === false)
    return getString('country_details_header_roaming_disabled__format', { name });
  return hasHomePrices(status)
    ? getString('country_details_title_rlh__format', { name })
    : getString('country_details_title__format', { name });
}

const getDescription = (status: RoamingStatus) =>
  status.isRoamLikeHomeEnabled && hasHomePrices(status)
    ? getString('subscription_overview_roaming_description_rlh__format', { name: nameOf(status) })
    : status.roamingText;

/** The country's flag, or the world while it isn't known. */
export const makeCountryPicture = (status: RoamingStatus | undefined, size: number): ScreenSection => ({
  key: 'picture',
  data: [
    {
      type: 'image',
      key: 'country',
      props: {
        source: status?.countryIso
          ? getCountryFlag(status.countryIso)
          : getContinentIllustration('satellite'),
        contentFit: 'contain',
        imageStyle: { width: size, height: size, alignSelf: 'center' },
      },
    },
  ],
});

/** What it is like to use the phone there, where the service says so. */
export function makeTerms(status: RoamingStatus): ScreenSection {
  const description = getDescription(status);
  return {
    key: 'terms',
    title: getHeader(status),
    data: description ? [makeText('terms', description)] : [],
  };
}

export const makePriceSections = ({ segments = [] }: CountryPrices): ScreenSection[] =>
  segments.map(({ name = '', prices = [] }, index) => ({
    key: `prices_${index}`,
    title: capitalize(name),
    data: prices.map(({ description = '', price = '0' }, row) => ({
      type: 'listTextLeftRight',
      key: `price_${row}`,
      props: { textLeft: description, textRight: price, divider: true },
    })),
  }));
