import { palette } from '../draw/palette';
import { simCard, simPlace } from './simCard';

const { silver, steel, white } = palette;

export const inactiveCard = (letters?: string) =>
  simCard(simPlace(), { face: silver, edge: steel, chip: white, letters });
