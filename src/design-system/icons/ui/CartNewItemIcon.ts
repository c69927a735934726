/*
 * Returns two layers: the plain cart, then a badge disc carrying its own blue.
 */
import { disc } from '../draw';
import { CartIcon } from './CartIcon';

export const CartNewItemIcon = () => [CartIcon(), [disc(23, 9, 7), '#1020F9']] as const;
