/*
 * Letters the shared box with a single L.
 */
import { letteredBox } from '../masters/letteredBox';

export const BrenkLIcon = () => letteredBox('L');
