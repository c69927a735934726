import * as z from 'zod/mini';

export type Decoder<T> = z.ZodMiniType<T>;

/** The parsed value, or nothing for text that isn't JSON. Never throws. */
export function parseJson(text: string | null | undefined): unknown {
  if (!text?.trim()) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The decoder's value, or `fallback` when the input doesn't fit. `fallback` is made anew for each use. */
export function withDefault<T>(decoder: Decoder<T>, fallback: () => T): Decoder<T> {
  return z.catch(decoder, fallback) as unknown as Decoder<T>;
}

/** A list that keeps the elements that fit and drops the rest. */
export function validArray<T>(element: Decoder<T>): Decoder<T[]> {
  return z.pipe(
    z.array(z.unknown()),
    z.transform((items: unknown[]) =>
      items.flatMap((item) => {
        const result = element.safeParse(item);
        return result.success ? [result.data] : [];
      }),
    ),
  ) as unknown as Decoder<T[]>;
}

/** The decoded value, or nothing when the input doesn't fit. */
export function decode<T>(decoder: Decoder<T>, value: unknown): T | undefined {
  const result = decoder.safeParse(value);
  return result.success ? result.data : undefined;
}
