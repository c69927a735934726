/*
 * Draws the twin cards at 1 with their default colours.
 */
import { twinCards } from '../masters/twinCards';

export const DuviravaSIMIcon = () => twinCards(1);
