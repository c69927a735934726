/*
 * One stroke draws both walls and the doorway beneath the shared roof.
 */
import { line } from '../draw';
import { roof } from '../shapes';

export const HomeIcon = () => line(roof) + line('M6 13V26H13.3V18.7H18.7V26H26V13');
