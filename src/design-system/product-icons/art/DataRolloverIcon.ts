/*
 * Draws a calendar with a grid of days, and a small box lettered GB beside it.
 */
import { block } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { calendar } from '../masters/calendar';
import { dataBox } from '../masters/dataBox';

const { pink, rose, sky } = palette;

export const DataRolloverIcon = () => {
  const at = block(36, 194);
  // Four columns step by 28 and three rows by 23, so the last square spans 98 to 118 across and 58
  // to 73 in height.
  const days = [0, 1, 2, 3].map((x) => [0, 1, 2].flatMap((y) => rect(14 + x * 28, 12 + y * 23, 20, 15, 2)));
  return [
    calendar(at, 132, 112, rose, pink),
    at.front(days.flat(), sky),
    dataBox(block(148, 230), { size: 74, letters: 'GB' }),
  ];
};
