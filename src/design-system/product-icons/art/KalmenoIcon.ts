import { block } from '../draw/block';
import { handset } from '../masters/handset';

export const KalmenoIcon = () => handset(block(134, 122), 120);
