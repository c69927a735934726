/*
 * Closed lid with four lashes mirrored about x = 16 (8.6 pairs with 23.4).
 */
import { line } from '../draw';

export const EyeClosedIcon = () =>
  line(
    'M3 13C6 17.5 10.7 20 16 20S26 17.5 29 13M8.6 18.2L6.5 19.9M12.9 19.8L12.2 22.2M19.1 19.8L19.8 22.2M23.4 18.2L25.5 19.9',
  );
