/*
 * Strokes the body, horn, sound arc and handle as subpaths of one path.
 */
import { line } from '../draw';

export const MegaphoneIcon = () =>
  line(
    'M13 10H8.5A4.5 4.5 0 0 0 8.5 19H13ZM13 10C17 10 20.5 9 24 7V22C20.5 20 17 19 13 19M24.5 12A2.5 2.5 0 0 1 24.5 17M7.6 19.5L9.1 25.9A1.5 1.5 0 0 0 12 25.2L10.6 19.5',
  );
