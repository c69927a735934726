/*
 * The handle's ends lie on the horn's slanted lower edge, so move both together.
 */
import { line } from '../draw';

export const BullhornIcon = () => line('M27 7V24M27 9L5 12.8V18.2L27 22M9 19V23H18V20.6');
