import { getMsisdn, removePrefixesIfNeeded } from '@/core/format/phoneNumbers';

/** What kind of value a route parameter is, and how it is read from a link, where all are texts. */
export interface Param<T, Optional extends boolean = false> {
  /** Nothing when the value doesn't fit. */
  decode(value: unknown): T | undefined;
  isOptional: Optional;
}

const param = <T>(decode: Param<T>['decode']): Param<T> => ({ decode, isOptional: false });

export const text = param((value) => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value : undefined;
});

export const number = param((value) => {
  const decoded = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof decoded === 'number' && Number.isFinite(decoded) ? decoded : undefined;
});

export const bool = param((value) => {
  if (value === 'true') return true;
  if (value === 'false') return false;
  return typeof value === 'boolean' ? value : undefined;
});

/** With its country code, as the services list it. Links may leave that out, encode the number or hold a placeholder. */
export const phoneNumber = param((value) => {
  const digits = removePrefixesIfNeeded(String(value).replace(/%3(\d)/g, '$1'));
  return /^\d{8,}$/.test(digits) ? getMsisdn(digits) : undefined;
});

/** Of two letters. */
export const countryCode = param((value) =>
  typeof value === 'string' && /^[a-z]{2}$/i.test(value) ? value.toUpperCase() : undefined,
);

/** Shows as a blank, but `\s` doesn't match it. */
const hiddenBlank = /[\u115f\u1160\u2800\u3164\uffa0]/;

/** The address of a website or page. Other text is refused: anybody could write a link whose text the app shows. */
export const webAddress = param((value) =>
  typeof value === 'string' &&
  !hiddenBlank.test(value) &&
  /^(https?:\/\/)?([^\s./?#:@]+\.)+[^\s./?#:@]+(:\d+)?([/?#]\S*)?$/i.test(value)
    ? value
    : undefined,
);

export const oneOf = <const T extends string>(...values: readonly T[]) =>
  param((value) => values.find((known) => known === value));

/** An identifier that some services give as a number, others as a text. */
export const id = param((value) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined,
);

/** A record, list or function that a screen hands to the next; links can't carry one. */
export const data = <T extends object>() =>
  param((value) => (value instanceof Object ? (value as T) : undefined));

export const optional = <T>({ decode }: Param<T>): Param<T, true> => ({ decode, isOptional: true });

type Decoded<P> = P extends Param<infer T, boolean> ? T : never;
type RequiredKey<P> = { [K in keyof P]: P[K] extends Param<unknown, true> ? never : K }[keyof P];

/** The parameters that a screen gets. */
export type ParamsOf<P> = { [K in RequiredKey<P>]: Decoded<P[K]> } & {
  [K in Exclude<keyof P, RequiredKey<P>>]?: Decoded<P[K]>;
};

/** The decoded parameters, or nothing if a required one is missing. */
export function decodeParams(
  kinds: Record<string, Param<unknown, boolean>>,
  params: object | undefined,
): Record<string, unknown> | undefined {
  const given: Record<string, unknown> = { ...params };
  const decoded: Record<string, unknown> = {};
  for (const [name, { decode, isOptional }] of Object.entries(kinds)) {
    const value = decode(given[name]);
    if (value !== undefined) decoded[name] = value;
    else if (!isOptional) return undefined;
  }
  return decoded;
}
