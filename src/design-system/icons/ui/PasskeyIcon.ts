/*
 * Surrounds a round-headed key, drawn as one closed path, with the shared corner marks.
 */
import { line } from '../draw';
import { cornerMarks } from '../laterShapes';

export const PasskeyIcon = () =>
  line(cornerMarks(3, 3.5, 29, 29.5, 6)) +
  line(
    'M13.7 15.62V24.2L15.6 26L17.5 24.2V22.7L18.4 21.3L17.5 20L18.4 18.7L17.5 17.4V15.62A4 4 0 1 0 13.7 15.62Z',
  );
