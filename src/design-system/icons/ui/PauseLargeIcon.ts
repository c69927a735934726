/*
 * Uses longer, thicker bars than PauseIcon: 18 high at width 4.
 */
import { line } from '../draw';

export const PauseLargeIcon = () => line('M12 7V25M20 7V25', 4);
