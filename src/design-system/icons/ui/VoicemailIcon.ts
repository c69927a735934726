/*
 * Links two equal rings with a flat-ended line running between their centres' x positions.
 */
import { line, ring } from '../draw';

export const VoicemailIcon = () => ring(9, 16, 6) + ring(23.2, 16, 6) + line('M9 21H23.2', 2, 'flat');
