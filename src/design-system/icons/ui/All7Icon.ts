/*
 * Stays at y 16, without the 0.4 drop of the enclosed versions.
 */
import { text } from '../glyphs';

export const All7Icon = () => text('7', 16, 16, 20);
