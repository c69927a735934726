/*
 * Recolours the shared SIM card with an ice face and a blue edge and chip.
 */
import { palette } from '../draw/palette';
import { simCard, simPlace } from '../masters/simCard';

const { blue, ice } = palette;

export const All3GSIMIcon = () => simCard(simPlace(), { face: ice, edge: blue, chip: blue, letters: '3G' });
