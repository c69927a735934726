/*
 * Draws two C-shaped arcs, open to the right, inside a speech bubble.
 */
import { arc, line } from '../draw';

export const SubtitlesIcon = () =>
  line('M5 6H27V22H23V26L19 22H5Z') +
  line(arc(13.5, 14, 2.2, 130, 50) + arc(19.5, 14, 2.2, 130, 50), 1.6, 'flat');
