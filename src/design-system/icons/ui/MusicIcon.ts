/*
 * Joins two ringed note heads with stems and a slanted double beam.
 */
import { line, ring } from '../draw';

export const MusicIcon = () => ring(9, 23, 4) + ring(22, 21, 4) + line('M12 23V7.9L25 6V21M12 11.8L25 10.1');
