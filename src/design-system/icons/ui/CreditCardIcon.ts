/*
 * The stripe starts one unit inside the card's edge, overlapping its border.
 */
import { box, frame, line } from '../draw';

export const CreditCardIcon = () => frame(3, 7, 29, 25) + box(4, 11.15, 28, 14.15) + line('M8 20H14');
