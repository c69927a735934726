import type { Locale } from 'date-fns';
import { enGB } from 'date-fns/locale/en-GB';
import { nb } from 'date-fns/locale/nb';
import { currentLanguage$ } from '@/core/texts/getString';

/** Apart from the texts, which every start loads: the locales are large. */
export function getDateLocale(): Locale {
  return currentLanguage$.get() === 'nb' ? nb : enGB;
}
