import type { EntryTable } from '../types';

export const controls: EntryTable = {};
