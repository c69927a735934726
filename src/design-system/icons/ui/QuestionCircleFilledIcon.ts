/*
 * Scales the question mark to 0.79 before cutting it out of the disc.
 */
import { cut, disc, scale } from '../draw';
import { question } from '../shapes';

export const QuestionCircleFilledIcon = () => cut(disc(16, 16, 13), scale(question(), 0.79, 16, 16.5));
