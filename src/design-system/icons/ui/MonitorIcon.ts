/*
 * The stand's stem starts at y=22, just inside the frame's lower edge.
 */
import { frame, line } from '../draw';

export const MonitorIcon = () => frame(3, 5, 29, 23) + line('M16 22V27M12 27H20');
