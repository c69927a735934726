import { palette } from '../draw/palette';
import { simCard, simPlace } from '../masters/simCard';

const { silver, steel, white } = palette;

export const FallbackSIMInactiveIcon = () => simCard(simPlace(), { face: silver, edge: steel, chip: white });
