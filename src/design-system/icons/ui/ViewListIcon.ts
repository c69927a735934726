/*
 * Builds three rows, each a bullet and a line, and joins them into one path.
 */
import { disc, line } from '../draw';

export const ViewListIcon = () => [8, 16, 24].map((y) => disc(6.5, y, 1.5) + line(`M12 ${y}H26`)).join('');
