import { shifted } from '../draw/block';
import { speedForMonth } from '../masters/speedometer';

export const SpelvoutmndIcon = () => shifted(speedForMonth(), -4, 0);
