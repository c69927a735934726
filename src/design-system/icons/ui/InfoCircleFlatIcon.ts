/*
 * The mark is a hole in the disc, so one colour suffices.
 */
import { cut, disc } from '../draw';
import { info } from '../shapes';

export const InfoCircleFlatIcon = () => cut(disc(16, 16, 13), info());
