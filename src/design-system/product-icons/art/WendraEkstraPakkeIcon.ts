import { block } from '../draw/block';
import { dataBox } from '../masters/dataBox';
import { customer } from '../masters/person';

export const WendraEkstraPakkeIcon = () => [
  dataBox(block(120, 207), { size: 112, letters: 'GB' }),
  customer(block(38, 233), 68),
];
