/*
 * Draws the 4G card with a gold face; its edge is a literal colour, not a palette entry.
 */
import { palette } from '../draw/palette';
import { simCard, simPlace } from '../masters/simCard';

const { gold, white } = palette;

export const All4GSIMGoldIcon = () =>
  simCard(simPlace(), { face: gold, edge: '#a93300', chip: white, letters: '4G' });
