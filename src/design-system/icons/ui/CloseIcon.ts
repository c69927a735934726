/*
 * Two diagonals of one path, crossing at the centre (16, 16).
 */
import { line } from '../draw';

export const CloseIcon = () => line('M6 6L26 26M26 6L6 26');
