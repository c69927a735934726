/*
 * Arrow points down from y = 17 to 25, below the shared open cloud.
 */
import { line } from '../draw';
import { arrow, openCloud } from '../shapes';

export const CloudDownloadIcon = () => line(openCloud) + line(arrow(16, 17, 16, 25, 3));
