/*
 * Centres a cube of eight; its size, 108, must match the measures used for centring.
 */
import { centred } from '../draw/block';
import { cubeOfEight } from '../masters/cube';

export const CustomIcon = () => cubeOfEight(centred(108, 108, 108), 108);
