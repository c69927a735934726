/*
 * Standalone chase, larger than in the pending icons: 9.25 against 7 or 6.
 */
import { chase } from '../shapes';

export const RecycleIcon = () => chase(9.25, 2.3);
