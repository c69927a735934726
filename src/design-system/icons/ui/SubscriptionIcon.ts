/*
 * Breaks the circle into three arcs with gaps, then adds an arrowhead and a tick.
 */
import { arc, line } from '../draw';

export const SubscriptionIcon = () =>
  line(arc(16, 16, 12, 9.5, 80.5)) +
  line(arc(16, 16, 12, 99.5, 170.5)) +
  line(arc(16, 16, 12, 189.5, 332)) +
  line('M6.3 5.2H10.4V9.3M12 16L15 19L20 13');
