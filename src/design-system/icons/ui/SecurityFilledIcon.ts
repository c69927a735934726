/*
 * Plain filled shield, the same base SecurityAlertIcon cuts into.
 */
import { grow } from '../draw';
import { shield } from '../shapes';

export const SecurityFilledIcon = () => grow(shield);
