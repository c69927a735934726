/*
 * Strokes three equal bars, 20 wide and 8 apart.
 */
import { line } from '../draw';

export const MenuIcon = () => line('M6 8H26M6 16H26M6 24H26');
