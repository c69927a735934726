/*
 * Draws the shared SIM card without letters or colours of its own.
 */
import { simCard, simPlace } from '../masters/simCard';

export const FallbackSIMIcon = () => simCard(simPlace());
