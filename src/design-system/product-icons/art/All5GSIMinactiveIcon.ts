/*
 * Letters the inactive card 5G and passes nothing else.
 */
import { inactiveCard } from '../masters/inactiveCard';

export const All5GSIMinactiveIcon = () => inactiveCard('5G');
