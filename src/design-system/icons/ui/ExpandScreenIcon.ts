/*
 * Arrowheads point outwards, with their corners at (25, 7) and (7, 25).
 */
import { line } from '../draw';

export const ExpandScreenIcon = () => line('M18 7H25V14M17.9 14.1L25 7M14 25H7V18M14.1 17.9L7 25');
