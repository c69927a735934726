/*
 * Crosses two bars of 16 at 16,16, without a circle.
 */
import { line } from '../draw';

export const PlusIcon = () => line('M8 16H24M16 8V24');
