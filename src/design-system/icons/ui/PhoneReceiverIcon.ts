/*
 * Applies PhoneReceiverFilledIcon's shift, so both variants line up.
 */
import { line, move } from '../draw';
import { handset } from '../shapes';

export const PhoneReceiverIcon = () => line(move(handset, 0.8, -1));
