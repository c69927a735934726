/*
 * Centres two bars on x=16, 4 apart, inside a ring.
 */
import { line, ring } from '../draw';

export const PauseCircleOutlineIcon = () => ring(16, 16, 13) + line('M14 12V20M18 12V20');
