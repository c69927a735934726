/*
 * Letters the shared box 20 and leaves the rest to the master.
 */
import { letteredBox } from '../masters/letteredBox';

export const Brenk20Icon = () => letteredBox('20');
