/*
 * Letters the shared box 50, with no second text.
 */
import { letteredBox } from '../masters/letteredBox';

export const Brenk50Icon = () => letteredBox('50');
