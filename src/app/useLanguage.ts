import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { captureException } from '@/core/captureException';
import { usePreference } from '@/core/preferences/usePreference';
import { currentLanguage$, debugLocalization$, type LanguageCode } from '@/core/texts/getString';
import { phoneLocale$ } from '@/core/texts/textState';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { setPageLanguage } from '@/platform/pageLanguage';

const blinkDuration = 50;
const norwegian = ['nb', 'nn', 'no'];

export const languageOfSystem = (tag: string): LanguageCode =>
  norwegian.includes(tag.toLowerCase().split(/[-_]/)[0] ?? '') ? 'nb' : 'en';

async function readPhoneLocale(): Promise<string> {
  try {
    return (await nativeUtilModule.getLanguage()).replaceAll('_', '-');
  } catch (error) {
    captureException(error);
    return 'en';
  }
}

/**
 * Applies the chosen language and the switch that shows text keys. Components look up their texts while rendering, so
 * after a change the screens must be mounted again. True until the language is known, and while the screens have to be
 * unmounted.
 */
export function useLanguage(): boolean {
  const [language] = usePreference('language');
  const [debugLocalization] = usePreference('debugLocalization');
  const [isLoading, setIsLoading] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const redraw = useEffectEvent(() => {
    clearTimeout(timer.current);
    setIsLoading(true);
    timer.current = setTimeout(() => setIsLoading(false), blinkDuration);
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  useEffect(() => {
    if (debugLocalization === debugLocalization$.get()) return;
    debugLocalization$.set(debugLocalization);
    redraw();
  }, [debugLocalization]);

  useEffect(() => {
    let isOutdated = false;
    const choose = (target: LanguageCode, phoneLocale?: string) => {
      if (isOutdated) return;
      const previous = currentLanguage$.get();
      const isSameLocale = phoneLocale$.get() === phoneLocale;
      currentLanguage$.set(target);
      phoneLocale$.set(phoneLocale);
      setPageLanguage(target);
      if (!previous || (previous === target && isSameLocale)) return setIsLoading(false);
      // Cached answers are in the former language.
      if (previous !== target) void queryClient.invalidateQueries();
      redraw();
    };
    if (language === 'system')
      void readPhoneLocale().then((phoneLocale) => choose(languageOfSystem(phoneLocale), phoneLocale));
    else choose(language);
    return () => {
      isOutdated = true;
    };
  }, [language]);

  return isLoading;
}
