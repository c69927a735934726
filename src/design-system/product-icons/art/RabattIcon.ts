import { block, centred } from '../draw/block';
import { lettering } from '../draw/lettering';
import { disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';

const { deep, mist, pink, rose } = palette;

export const RabattIcon = () => {
  const at = centred(100, 150, 12, 118, 112);
  const coin = (x: number, y: number) => block(x, y).topSolid(disc(0, 0, 25), [rose, pink], 11);
  return [
    coin(48, 172),
    phone(at, { width: 100, height: 150, screen: mist }),
    at.front(lettering('%', 21, 44, 62, 2), deep),
    [0, 1, 2, 3].map((up) => coin(186, 204 - up * 14)),
  ];
};
