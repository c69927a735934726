import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { captureException } from '@/core/captureException';
import { usePreference } from '@/core/preferences/usePreference';
import { currentLanguage$, debugLocalization$, type LanguageCode } from '@/core/texts/getString';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { setPageLanguage } from '@/platform/pageLanguage';

const blinkDuration = 50;
const norwegian = ['nb', 'nn', 'no'];

export const languageOfSystem = (tag: string): LanguageCode =>
  norwegian.includes(tag.toLowerCase().split(/[-_]/)[0] ?? '') ? 'nb' : 'en';

async function systemLanguage(): Promise<LanguageCode> {
  try {
    return languageOfSystem(await nativeUtilModule.getLanguage());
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
    const choose = (target: LanguageCode) => {
      if (isOutdated) return;
      const previous = currentLanguage$.get();
      currentLanguage$.set(target);
      setPageLanguage(target);
      if (!previous || previous === target) return setIsLoading(false);
      // Cached answers are in the former language.
      void queryClient.invalidateQueries();
      redraw();
    };
    if (language === 'system') void systemLanguage().then(choose);
    else choose(language);
    return () => {
      isOutdated = true;
    };
  }, [language]);

  return isLoading;
}
