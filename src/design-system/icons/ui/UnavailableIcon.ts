/*
 * Crosses a ring with a diagonal whose ends stop just inside its radius of 13.
 */
import { line, ring } from '../draw';

export const UnavailableIcon = () => ring(16, 16, 13) + line('M7.5 7.5L24.5 24.5');
