/*
 * Draws the shared inactive card without letters.
 */
import { inactiveCard } from '../masters/inactiveCard';

export const FallbackSIMInactiveIcon = () => inactiveCard();
