/*
 * The arrow spans 10.8 to 21.2, so it sits centred in the ring.
 */
import { line, ring } from '../draw';
import { arrow } from '../shapes';

export const DownloadCircleIcon = () => ring(16, 16, 13) + line(arrow(16, 10.8, 16, 21.2, 4.9));
