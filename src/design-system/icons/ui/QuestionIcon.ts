/*
 * Returns the shared question mark at full size, without a circle.
 */
import { question } from '../shapes';

export const QuestionIcon = () => question();
