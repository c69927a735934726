/*
 * Links two rings vertically, beside three lines at y=8, 16 and 24.
 */
import { line, ring } from '../draw';

export const LogIcon = () => ring(7, 8, 4) + ring(7, 24, 4) + line('M7 12V20M15 8H28M15 16H28M15 24H28');
