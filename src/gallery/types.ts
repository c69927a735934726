import type { ReactElement } from 'react';

/** One state or variant of a component, drawn as it is used. */
export interface Example {
  name: string;
  draw: () => ReactElement;
  /** For what lays itself out over the window's full width. */
  spansWindow?: boolean;
}

/** Component name → its examples. Fetched one by one, so that a broken one doesn't take the others down. */
export type EntryTable = Record<string, () => Promise<{ examples: Example[] }>>;
