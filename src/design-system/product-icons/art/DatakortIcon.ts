/*
 * Reuses the documents picture, shifted three units along x.
 */
import { shifted } from '../draw/block';
import { documents } from '../masters/documents';

export const DatakortIcon = () => shifted(documents(), 3, 0);
