/*
 * Two chevrons face each other, tips six units apart at 13 and 19.
 */
import { line } from '../draw';

export const CollapseIcon = () => line('M11 8L16 13L21 8M11 24L16 19L21 24');
