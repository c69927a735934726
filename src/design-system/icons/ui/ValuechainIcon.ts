import { disc, line, turn } from '../draw';
import { cog } from '../shapes';

export const ValuechainIcon = () =>
  line('M7 7H25V25H7Z') +
  [7, 25].flatMap((x) => [disc(x, 7, 4), disc(x, 25, 4)]).join('') +
  turn(line(cog(16, 16, 6)), 15) +
  disc(16, 16, 1.5);
