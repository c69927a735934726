/*
 * Strokes a closed capsule, the cradle arc beneath it and a short stem.
 */
import { line } from '../draw';

export const MicrophoneOnIcon = () =>
  line('M12 9A4 4 0 0 1 20 9V16A4 4 0 0 1 12 16ZM9 17A7 7 0 0 0 23 17M16 24V28');
