/*
 * Leaves the bell uncoloured; just the badge disc carries a colour.
 */
import { disc } from '../draw';
import { bell } from '../shapes';

export const NotificationNewIcon = () => [bell(), [disc(23, 9, 7), '#1020F9']] as const;
