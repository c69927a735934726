/*
 * Adds two sound arcs that bulge to the right of the speaker.
 */
import { line } from '../draw';
import { speaker } from '../laterShapes';

export const SpeakerOnIcon = () =>
  line(speaker) + line('M23 12A5.5 5.5 0 0 1 23 20M25 8.5A10 10 0 0 1 25 23.5');
