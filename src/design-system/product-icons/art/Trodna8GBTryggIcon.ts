import { block } from '../draw/block';
import { caption } from '../draw/lettering';
import { palette } from '../draw/palette';
import { dataBox } from '../masters/dataBox';
import { planLock } from '../masters/planLock';

const { white } = palette;

export const Trodna8GBTryggIcon = () => [
  dataBox(block(106, 214), { size: 106, height: 92, level: 0.68 }),
  block(106, 214).front(caption('8', 'GB', 33, 28, 29), white),
  planLock(10, 3),
];
