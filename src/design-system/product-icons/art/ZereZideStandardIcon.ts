import { block } from '../draw/block';
import { gauge } from '../masters/gauge';

export const ZereZideStandardIcon = () => gauge(block(128, 126), 0.6, 84);
