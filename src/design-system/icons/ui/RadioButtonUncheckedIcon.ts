/*
 * Empty ring, identical to the outer one of RadioButtonCheckedIcon.
 */
import { ring } from '../draw';

export const RadioButtonUncheckedIcon = () => ring(16, 16, 13);
