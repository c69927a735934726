/*
 * Letters the shared box with a single S.
 */
import { letteredBox } from '../masters/letteredBox';

export const BrenkSIcon = () => letteredBox('S');
