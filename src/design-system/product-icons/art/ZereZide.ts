import { block } from '../draw/block';
import { lemniscate } from '../masters/infinity';

export const ZereZide = () => lemniscate(block(128, 125), 41);
