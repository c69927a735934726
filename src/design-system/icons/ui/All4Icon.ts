/*
 * Stays at x 16, without the shift to 15.6 of the enclosed versions.
 */
import { text } from '../glyphs';

export const All4Icon = () => text('4', 16, 16, 20);
