/*
 * Letters the shared box XS, given as one text.
 */
import { letteredBox } from '../masters/letteredBox';

export const BrenkXSIcon = () => letteredBox('XS');
