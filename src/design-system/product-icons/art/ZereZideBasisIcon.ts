import { block } from '../draw/block';
import { gauge } from '../masters/gauge';

export const ZereZideBasisIcon = () => gauge(block(128, 126), 0.33, 84);
