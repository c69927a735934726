/*
 * Alternates bars of 10 and 20, 4.5 apart, centred on y=16.
 */
import { line } from '../draw';

export const SoundWaveIcon = () => line('M7 11V21M11.5 6V26M16 11V21M20.5 6V26M25 11V21');
