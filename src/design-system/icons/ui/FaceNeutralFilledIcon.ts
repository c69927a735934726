/*
 * Disc centre and mouth both sit lower than in the outline version.
 */
import { cut, disc, line } from '../draw';
import { ovalEyes } from '../laterShapes';

export const FaceNeutralFilledIcon = () => cut(disc(16, 16.5, 13), ovalEyes(), line('M11 20H21'));
