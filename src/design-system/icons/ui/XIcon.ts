/*
 * Cuts a sliver from two crossing bars, so the wide one becomes hollow and the thin one does not
 * cross it.
 */
import { cut, solid } from '../draw';

export const XIcon = () =>
  cut(solid('M24.2 5H26.8L8 27H5.4Z') + solid('M5 5H12L28 27H21Z'), solid('M8.4 6.8H11.1L24.6 25.2H21.9Z'));
