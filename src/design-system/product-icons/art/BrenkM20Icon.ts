/*
 * Passes two separate texts, M and 20, where its sibling boxes pass one.
 */
import { letteredBox } from '../masters/letteredBox';

export const BrenkM20Icon = () => letteredBox('M', '20');
