/*
 * Head ring over shoulders; two fringe curves meet at the parting (16.5, 5).
 */
import { line, ring } from '../draw';

export const Child2Icon = () =>
  ring(16.5, 11.5, 7.5) + line('M6 28A10 10 0 0 1 26 28M10 11C13.2 11.3 16 9 16.5 5C17 9 19.8 11.3 23 11');
