/*
 * Letters the shared inactive card 3G; that master decides how it looks.
 */
import { inactiveCard } from '../masters/inactiveCard';

export const All3GSIMInactiveIcon = () => inactiveCard('3G');
