/*
 * Opposed arrows under the cloud: the left one rises, the right one falls.
 */
import { line } from '../draw';
import { arrow, openCloud } from '../shapes';

export const CloudStorageIcon = () =>
  line(openCloud) + line(arrow(13, 25, 13, 18, 2) + arrow(19, 18, 19, 25, 2));
