import type { PersonData } from './PersonData';

/** Someone to log in as. */
export interface Person {
  /** Subject of their tokens, and the name of their file. */
  id: string;
  /** Their number in the customer register. */
  belmoid: string;
  name: string;
  /** What their life with the operator is like, in a few words. */
  about: string;
  /** Their records as they are today. */
  makeData: () => PersonData;
}
