import { block } from '../draw/block';
import { lemniscate } from '../masters/infinity';
import { onlookers } from '../masters/tiledSign';

export const ZereZideFamilieIcon = () => [onlookers(128, 142, 38), lemniscate(block(128, 142), 38)];
