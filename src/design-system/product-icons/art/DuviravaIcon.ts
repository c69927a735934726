/*
 * Draws the twin cards at 0.92, where DuviravaSIMIcon passes 1.
 */
import { twinCards } from '../masters/twinCards';

export const DuviravaIcon = () => twinCards(0.92);
