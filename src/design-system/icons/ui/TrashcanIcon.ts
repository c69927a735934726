/*
 * Leaves the bin's body open at the top, where the shared lid sits.
 */
import { line } from '../draw';
import { binLid } from '../shapes';

export const TrashcanIcon = () => binLid() + line('M8 8V28H24V8M13 14V23M19 14V23');
