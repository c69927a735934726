import {
  type AnyTextKey,
  findBuiltInText,
  type LanguageCode,
  languageNames,
  sourceLanguage as source,
} from './builtInTexts';
import type { NoneText } from './noneTexts';
import type { placeholders } from './placeholders';
import { currentLanguage$, debugLocalization$, remoteStrings$ } from './textState';

export type { AnyTextKey, LanguageCode };
export type LanguagePreference = 'system' | LanguageCode;

/** Keys of texts that have to be filled in. */
export type FormatKey = keyof typeof placeholders;
/** Keys of texts that stand as they are. */
export type TextKey = Exclude<AnyTextKey, FormatKey | NoneText>;

export type TextValue = string | number | null | undefined;
export type TextVariables<K extends FormatKey> = Record<(typeof placeholders)[K][number], TextValue>;

interface TextRow {
  strings?: Partial<Record<LanguageCode, { string?: string }>>;
}
/** A table from outside may lack rows and languages. */
export interface RemoteTextTable {
  rows?: Record<string, TextRow | undefined> | null;
}

const languages = Object.keys(languageNames) as LanguageCode[];

function isLanguageCode(value: unknown): value is LanguageCode {
  return languages.some((code) => code === value);
}

function checkedSourceLanguage(): LanguageCode {
  if (isLanguageCode(source)) return source;
  throw new Error(
    `invalid sourceLanguage in strings.json: ${source}. expected one of: ${languages.join(',')}`,
  );
}

/** The language until one has been chosen. */
export const sourceLanguage = checkedSourceLanguage();
export { currentLanguage$, debugLocalization$, remoteStrings$ };

const currentLanguage = () => currentLanguage$.get() ?? sourceLanguage;

function builtInText(key: string, language: LanguageCode): string {
  const text = findBuiltInText(key, language);
  if (text === undefined) throw new Error(`strings.json has no text '${key}' in '${language}'`);
  return text;
}

export function getString(key: TextKey): string;
export function getString<K extends FormatKey>(key: K, variables: TextVariables<K>): string;
export function getString(key: AnyTextKey, variables?: Record<string, TextValue>): string {
  if (debugLocalization$.get()) return key;
  const language = currentLanguage();
  const remoteText = remoteStrings$.get()?.rows?.[key]?.strings?.[language]?.string;
  const text = typeof remoteText === 'string' && remoteText ? remoteText : builtInText(key, language);
  if (variables) return formatString(key, text, variables, language);
  if (text.includes('${')) console.warn(`string '${key}' has unsubstituted variables: ${text}`);
  return text;
}

/** Fills each placeholder once. A remote text that lost one gives way to the built-in text that has it. */
export function formatString(
  key: AnyTextKey,
  text: string,
  variables: Record<string, TextValue>,
  language: LanguageCode,
): string {
  const names = Object.keys(variables);
  const has = (candidate: string, name: string) => candidate.includes(`\${${name}}`);
  const builtIn = builtInText(key, language);
  const template = names.some((name) => !has(text, name) && has(builtIn, name)) ? builtIn : text;
  for (const name of names) {
    // The unfilled text: values may be secret and don't belong in a log.
    if (!has(template, name))
      console.warn(`string '${key}' does not contain variable '${name}': ${template}`);
  }
  const left = new Set(names);
  return template.replace(/\$\{(\w+)\}/g, (placeholder, name: string) =>
    left.delete(name) ? String(variables[name] ?? '') : placeholder,
  );
}

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** Makes a value safe to fill into a text that is drawn as rich text. */
export function escapeMarkup(value: TextValue): string {
  return String(value ?? '').replace(/[&<>"']/g, (character) => entities[character] ?? character);
}

export function parseLanguagePref(value: unknown): LanguagePreference {
  return isLanguageCode(value) ? value : 'system';
}

export function getLanguageName(code: string): string | undefined {
  return isLanguageCode(code) ? languageNames[code] : undefined;
}

export function getAllLanguages(): LanguageCode[] {
  return [...languages];
}

export function getTextLanguageForAPI(): 'EN' | 'NO' {
  return currentLanguage() === 'en' ? 'EN' : 'NO';
}
