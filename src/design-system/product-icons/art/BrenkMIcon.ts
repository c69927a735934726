/*
 * Letters the shared box M, without the second text BrenkM20Icon adds.
 */
import { letteredBox } from '../masters/letteredBox';

export const BrenkMIcon = () => letteredBox('M');
