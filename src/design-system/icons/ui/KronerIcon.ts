/*
 * The letters "kr" as one path, stroked slightly thinner at 1.8, inside a ring.
 */
import { line, ring } from '../draw';

export const KronerIcon = () =>
  ring(16, 16, 13) +
  line(
    'M11.4 10.8V20.3M16 14.4L11.4 18.2M13.2 16.8L16.2 20.3M19 13.9V20.3M19 17.4C19.2 15.2 20.4 13.9 22.5 13.9',
    1.8,
  );
