function leaveOutEmpty(this: unknown, name: string, value: unknown) {
  const isEmpty = value === null || (Array.isArray(value) && !value.length);
  return name && isEmpty && !Array.isArray(this) ? undefined : value;
}

/** The answer as many services give it: what is `null` and lists without entries are left out of its records. */
export const makeLean = (answer: unknown): unknown =>
  answer === undefined || answer instanceof Blob ? answer : JSON.parse(JSON.stringify(answer, leaveOutEmpty));
