import { block } from '../draw/block';
import { gauge } from '../masters/gauge';

export const ZereZideMaksIcon = () => gauge(block(128, 126), 1, 84);
