/*
 * The filled ribbon is moved slightly right and up, unlike the outlined one.
 */
import { grow, move } from '../draw';
import { ribbon } from '../laterShapes';

export const BookmarkFilledIcon = () => move(grow(ribbon), 0.5, -0.44);
