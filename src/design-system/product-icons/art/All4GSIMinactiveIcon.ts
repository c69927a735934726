/*
 * Letters the inactive card 4G, taking everything else from the shared master.
 */
import { inactiveCard } from '../masters/inactiveCard';

export const All4GSIMinactiveIcon = () => inactiveCard('4G');
