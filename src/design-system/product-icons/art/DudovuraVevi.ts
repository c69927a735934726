/*
 * Draws the same cube of eight as CustomIcon, with identical measures.
 */
import { centred } from '../draw/block';
import { cubeOfEight } from '../masters/cube';

export const DudovuraVevi = () => cubeOfEight(centred(108, 108, 108), 108);
