/*
 * Stroked tag and cross, on the same coordinates as the filled version.
 */
import { line } from '../draw';

export const DeleteIcon = () => line('M10 8H28V24H10L4 16Z') + line('M15 13L21 19M21 13L15 19');
