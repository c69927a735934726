export type ValueOf<Set> = Set[keyof Set];

/** A set whose members are named by their values. Nothing tests a request or an answer against a set. */
export function valueSet<const Values extends readonly string[]>(...values: Values) {
  return Object.fromEntries(values.map((value) => [value, value])) as {
    readonly [Value in Values[number]]: Value;
  };
}
