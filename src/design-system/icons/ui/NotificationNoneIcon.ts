/*
 * Plain shared bell, the one NotificationNewIcon adds a badge to.
 */
import { bell } from '../shapes';

export const NotificationNoneIcon = () => bell();
