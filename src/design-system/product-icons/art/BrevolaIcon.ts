/*
 * Places the orbited handset at 120, 120, the middle of the 240-unit view.
 */
import { orbitedHandset } from '../masters/handset';

export const BrevolaIcon = () => orbitedHandset(120, 120, 102);
