import type { EntryTable } from '../types';

export const blocks: EntryTable = {};
