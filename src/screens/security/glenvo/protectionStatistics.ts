import { LatestLocale } from '@/api-client/value-sets/second';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';

/** Icons by the category of what the call, SMS and web protection stopped. */
export const veltrumZarezurerCategoryToIconMap: Readonly<Record<string, UIIconName | undefined>> = {
  blockedSms: 'UnavailableIcon',
  blockedCalls: 'CallOffIcon',
  blockedWeb: 'GlobeIcon',
  taggedCalls: 'CallInUseIcon',
};

/** Without a locale the service answers in Norwegian. */
export const getVeltrumZarezurerLocale = () =>
  getTextLanguageForAPI() === 'EN' ? LatestLocale['en-GB'] : undefined;

/** The service has already rounded the value. */
export const getMillRoundedText = (value: number | string, unit?: string) =>
  unit ? `${value} ${unit}` : String(value);
