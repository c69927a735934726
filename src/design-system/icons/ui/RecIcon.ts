/*
 * Single solid disc of radius 13, centred on 16,16.
 */
import { disc } from '../draw';

export const RecIcon = () => disc(16, 16, 13);
