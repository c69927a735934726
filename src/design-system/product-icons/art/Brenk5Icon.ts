/*
 * Letters the shared box with the single digit 5.
 */
import { letteredBox } from '../masters/letteredBox';

export const Brenk5Icon = () => letteredBox('5');
