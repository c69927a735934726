/*
 * Same arrow as the download version with its endpoints swapped, pointing up.
 */
import { line } from '../draw';
import { arrow, openCloud } from '../shapes';

export const CloudUploadIcon = () => line(openCloud) + line(arrow(16, 25, 16, 17, 3));
