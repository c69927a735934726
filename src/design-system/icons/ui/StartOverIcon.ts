/*
 * Puts a play triangle inside backRing, where the skip icons put numbers.
 */
import { grow } from '../draw';
import { backRing } from '../laterShapes';

export const StartOverIcon = () => backRing() + grow('M14 12L20 16L14 20Z');
