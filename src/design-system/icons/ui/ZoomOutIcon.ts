/*
 * Adds to the search icon only the level stroke that ZoomInIcon also has.
 */
import { line } from '../draw';
import { SearchIcon } from './SearchIcon';

export const ZoomOutIcon = () => SearchIcon() + line('M13 14H23');
