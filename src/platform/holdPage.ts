import type { HoldPage } from './types';

/** An app has no reload that would lose an answer. */
export const holdPage: HoldPage = () => () => {};
