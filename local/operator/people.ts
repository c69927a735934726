/** Someone to log in as; `npm start` lists them. */
export interface Person {
  name: string;
  /** What their life with the operator is like, in a few words. */
  about: string;
}

export const people: Person[] = [];
