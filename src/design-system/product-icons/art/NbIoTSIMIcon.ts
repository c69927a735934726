import { palette } from '../draw/palette';
import { simCard, simPlace } from '../masters/simCard';

const { green, moss, white } = palette;

export const NbIoTSIMIcon = () =>
  simCard(simPlace(), { face: green, edge: moss, chip: white, letters: 'NB-IoT' });
