import { AccessibilityInfo, useColorScheme, useWindowDimensions } from 'react-native';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';

/** Once the app has chosen its own colours with `applyColorScheme`, the system reports these. */
export const useSystemColorScheme = (): 'light' | 'dark' => (useColorScheme() === 'dark' ? 'dark' : 'light');

export const useFontScale = (): number => useWindowDimensions().fontScale;

/** What the app itself must enlarge text by: nothing, since the phone does it. */
export const useOwnFontScale = () => 1;

const reduceMotion$ = valueHolder(false);
AccessibilityInfo.isReduceMotionEnabled().then(reduceMotion$.set, () => reduceMotion$.set(false));
AccessibilityInfo.addEventListener('reduceMotionChanged', reduceMotion$.set);

/** True when the user has asked the system for less motion: then things appear in place. */
export const useReduceMotion = () => useObservable(reduceMotion$);
