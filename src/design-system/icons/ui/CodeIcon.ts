/*
 * Two angle brackets and a leaning slash, symmetric around (16, 16).
 */
import { line } from '../draw';

export const CodeIcon = () => line('M10 10L4 16L10 22M22 10L28 16L22 22M14 24L18 8');
