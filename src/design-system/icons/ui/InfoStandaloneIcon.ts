/*
 * Larger info mark without a circle; dot and stem are both centred on x = 16.
 */
import { box, disc } from '../draw';

export const InfoStandaloneIcon = () => disc(16, 7.35, 2.65) + box(13.75, 12, 18.25, 28, 0.6);
