/*
 * Sets only the letters, so face, edge and chip fall to the card's defaults.
 */
import { simCard, simPlace } from '../masters/simCard';

export const All4GSIMIcon = () => simCard(simPlace(), { letters: '4G' });
