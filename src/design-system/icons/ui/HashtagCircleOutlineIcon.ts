/*
 * Joins the same bars into a string instead of cutting them.
 */
import { ring } from '../draw';
import { hashBars } from '../laterShapes';

export const HashtagCircleOutlineIcon = () => ring(16, 16, 13) + hashBars().join('');
