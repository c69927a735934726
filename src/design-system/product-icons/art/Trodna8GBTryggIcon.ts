import { block } from '../draw/block';
import { caption } from '../draw/lettering';
import { palette } from '../draw/palette';
import { dataBox } from '../masters/dataBox';
import { planLock } from '../masters/planLock';

const { white } = palette;

export const Trodna8GBTryggIcon = () => [
  dataBox(block(114, 212), { size: 106, height: 92, level: 0.68 }),
  block(114, 212).front(caption('8', 'GB', 42, 40, 36), white),
  planLock(10, 3),
];
