import { palette } from '../draw/palette';
import { simCard, simPlace } from '../masters/simCard';

const { pink, white, wine } = palette;

export const LTEMSIMIcon = () =>
  simCard(simPlace(), { face: pink, edge: wine, chip: white, letters: 'LTE-M' });
