import type { Country } from '@/api-client/services/countries/types';
import { getTextLanguageForAPI } from '@/core/texts/getString';

/** The country's name in the display language. */
export const getCountryName = ({ countryNameEnglish, countryNameNorwegian }: Country): string =>
  getTextLanguageForAPI() === 'EN' ? countryNameEnglish : countryNameNorwegian;
