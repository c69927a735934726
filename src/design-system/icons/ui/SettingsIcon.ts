/*
 * Draws a single shared cog with a ringed hub at its centre.
 */
import { line, ring } from '../draw';
import { cog } from '../shapes';

export const SettingsIcon = () => line(cog(16, 16, 13)) + ring(16, 16, 5.5);
