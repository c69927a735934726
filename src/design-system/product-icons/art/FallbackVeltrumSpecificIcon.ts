/*
 * Draws a phone with a grid of app colours, three across and four down. Both take the same
 * placement, so the grid follows the phone.
 */
import { centred } from '../draw/block';
import { palette } from '../draw/palette';
import { appGrid } from '../masters/appGrid';
import { phone } from '../masters/phone';

const { blue, deep, rose } = palette;

export const FallbackVeltrumSpecificIcon = () => {
  const at = centred(104, 156, 12);
  const rows = [
    [blue, deep, blue],
    [deep, rose, blue],
    [blue, blue, deep],
    [rose, deep, blue],
  ];
  return [phone(at), appGrid(at, 17, 128, 25, rows)];
};
