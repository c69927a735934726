/*
 * Adds a plus to the search icon, its two ten-unit strokes crossing at 18, 14.
 */
import { line } from '../draw';
import { SearchIcon } from './SearchIcon';

export const ZoomInIcon = () => SearchIcon() + line('M13 14H23M18 9V19');
