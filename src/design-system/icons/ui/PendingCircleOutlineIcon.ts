/*
 * Uses a smaller chase than the filled variants, 6 rather than 7, inside a ring.
 */
import { ring } from '../draw';
import { chase } from '../shapes';

export const PendingCircleOutlineIcon = () => ring(16, 16, 13) + chase(6, 2.15);
