/*
 * Divides a square frame into three stacked bands with lines at y 13 and 19.
 */
import { frame, line } from '../draw';

export const ViewHorizontalCardIcon = () => frame(5, 5, 27, 27) + line('M6 13H26M6 19H26');
