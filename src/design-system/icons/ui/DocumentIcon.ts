/*
 * Folded page with a short and a longer text line, both starting at x = 12.
 */
import { line } from '../draw';
import { page } from '../shapes';

export const DocumentIcon = () => line(page(6, 3, 26, 29, 8)) + line('M12 18H15M12 22H20');
