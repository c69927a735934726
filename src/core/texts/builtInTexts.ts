/*
 * Gives typed access to the table of texts in `strings.json`; a key or language that it lacks
 * gives `undefined` instead of an error.
 */
import table from './strings.json';

export type LanguageCode = keyof typeof table.languageNames;
export type AnyTextKey = keyof typeof table.rows;

export const { languageNames, sourceLanguage } = table;

const rows: Record<string, { strings: Partial<Record<LanguageCode, { string: string }>> } | undefined> =
  table.rows;

export const findBuiltInText = (key: string, language: LanguageCode): string | undefined =>
  rows[key]?.strings[language]?.string;
