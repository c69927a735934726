/*
 * The front bookmark is closed; the rear one is open where the front covers it.
 */
import { line } from '../draw';

export const BookmarksIcon = () => line('M6 11H20V28L13 22.1L6 28ZM12 7V4H26V21L24 19.3');
