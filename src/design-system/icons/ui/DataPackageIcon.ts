/*
 * Passes the filled version's text measurements, so the letters match in place.
 */
import { frame } from '../draw';
import { text } from '../glyphs';

export const DataPackageIcon = () => frame(5, 5, 27, 27, 2) + text('GB', 16, 16, 8.4, 1.8, 2.4);
