/*
 * Draws the twin cards in greys; the second card's face takes the colour of the first one's edge.
 */
import { palette } from '../draw/palette';
import { twinCards } from '../masters/twinCards';

const { silver, slate, steel, white } = palette;

export const DuviravaSIMDisabledIcon = () =>
  twinCards(1, { face: silver, edge: steel, chip: white }, { face: steel, edge: slate, chip: silver });
