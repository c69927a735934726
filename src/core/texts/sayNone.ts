import { type AnyTextKey, getString, type TextKey } from './getString';
import type { SayNone } from './noneTexts';

/** Only for `checkNone`. */
export const sayNone: SayNone = (key) => getString(key as AnyTextKey as TextKey);
