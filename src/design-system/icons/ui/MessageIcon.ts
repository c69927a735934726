/*
 * Traces a bubble whose tail drops to y=28, around two text lines.
 */
import { line } from '../draw';

export const MessageIcon = () => line('M5 8H27V24H23V28L19 24H5ZM10 14H22M10 18H22');
