/*
 * Empty glass that the finished and running versions build on, so changes here reach both.
 */
import { line } from '../draw';

export const HourglassIcon = () => line('M7 4H25M7 28H25M9 4V9L23 23V28M23 4V9L9 23V28');
