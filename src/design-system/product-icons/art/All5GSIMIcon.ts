/*
 * Letters the shared SIM card 5G at the common card place.
 */
import { simCard, simPlace } from '../masters/simCard';

export const All5GSIMIcon = () => simCard(simPlace(), { letters: '5G' });
