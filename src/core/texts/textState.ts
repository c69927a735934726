import { valueHolder } from '../ValueHolder';
import type { LanguageCode, RemoteTextTable } from './getString';

// Apart from the table of texts, so that the language stays when hot reload brings a changed text.
export const currentLanguage$ = valueHolder<LanguageCode | undefined>(undefined);
/** The phone's locale, such as "en-GB", while the app's language follows the phone's. */
export const phoneLocale$ = valueHolder<string | undefined>(undefined);
/** While true, texts show as their keys. */
export const debugLocalization$ = valueHolder(false);
export const remoteStrings$ = valueHolder<RemoteTextTable | undefined>(undefined);
