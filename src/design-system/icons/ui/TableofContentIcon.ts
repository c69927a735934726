/*
 * Strokes four left-aligned lines, 5 apart, the second being longest.
 */
import { line } from '../draw';

export const TableofContentIcon = () => line('M6 8.5H18M6 13.5H26M6 18.5H22M6 23.5H18');
