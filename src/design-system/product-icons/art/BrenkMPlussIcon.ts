/*
 * Passes M+ as one text, so the plus belongs to the main lettering.
 */
import { letteredBox } from '../masters/letteredBox';

export const BrenkMPlussIcon = () => letteredBox('M+');
