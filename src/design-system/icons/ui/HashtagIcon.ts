/*
 * Two slanted uprights and two level bars, each grown by 0.4 and joined without commas.
 */
import { grow } from '../draw';

export const HashtagIcon = () =>
  [
    'M13.4 5.4H14.9L10.9 26.6H9.4Z',
    'M21 5.4H22.6L18.6 26.6H17Z',
    'M8.7 11.6H24.6V13H8.7Z',
    'M7.4 19H23.3V20.4H7.4Z',
  ]
    .map((bar) => grow(bar, 0.4))
    .join('');
