import { block } from '../draw/block';
import { lemniscate } from '../masters/infinity';
import { onlookers } from '../masters/tiledSign';

export const ZereZideFamilieIcon = () => [onlookers(125, 139, 39), lemniscate(block(125, 139), 39)];
