import type { EntryTable } from '../types';

export const media: EntryTable = {};
