/*
 * Puts a thick bar before a play triangle, both centred on y=16.
 */
import { grow, line } from '../draw';

export const ResumeWatchingIcon = () => line('M7 9V23', 4) + grow('M13 8.2L25.7 16L13 23.8Z');
