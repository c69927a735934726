/*
 * Turns just the wrench by 45 degrees; the speed lines stay horizontal.
 */
import { line, turn } from '../draw';
import { wrench } from '../laterShapes';

export const ServiceFastIcon = () => turn(line(wrench), 45) + line('M6 16H10M3 20H9');
