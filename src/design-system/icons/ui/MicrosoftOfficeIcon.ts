/*
 * Fills one closed path that visits 6,23.2 twice to leave a hollow middle.
 */
import { solid } from '../draw';

export const MicrosoftOfficeIcon = () =>
  solid('M6 8.8L18.9 4L26 6.1V26L18.9 28L6 23.2L18.9 25V7.8L10.4 9.8V21.5L6 23.2Z');
