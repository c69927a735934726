/** For lists built of optional parts. */
export const withoutTheUndefined = <Part>(list?: readonly Part[]): NonNullable<Part>[] =>
  list?.filter((part) => part !== undefined && part !== null) ?? [];
