/*
 * Draws the shared documents picture as it comes, with no options.
 */
import { documents } from '../masters/documents';

export const DataSIMIcon = () => documents();
