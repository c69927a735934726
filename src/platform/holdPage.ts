import type { HoldPage } from './types';

/** On a phone there is no page to close or reload. */
export const holdPage: HoldPage = () => () => {};

export const releasePage = (): void => {};
