/*
 * Filled bolt from the shared path, at grow's default amount.
 */
import { grow } from '../draw';
import { bolt } from '../laterShapes';

export const LightningFilledIcon = () => grow(bolt);
