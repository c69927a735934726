import { block } from '../draw/block';
import { band, disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { appGrid } from '../masters/appGrid';
import { browserWindow } from '../masters/browserWindow';
import { phone } from '../masters/phone';

const { blue, cyan, deep, mist, pale, rose } = palette;

export const OstrikShopIcon = () => {
  const shop = block(36, 208);
  const [tab, small, watch] = [block(...shop.at(86, 10, 58)), block(88, 230), block(168, 210)];
  const cart = [
    ...band([8, 50, 16, 50, 22, 33, 42, 33, 47, 45, 19, 45], 4),
    ...disc(26, 25, 3.5),
    ...disc(39, 25, 3.5),
  ];
  return [
    tab.frontSolid(rect(0, 0, 58, 60, 8), [blue, deep], 8),
    tab.front(cart, pale),
    tab.front(disc(56, 58, 9), rose),
    browserWindow(shop, { width: 164, height: 86, page: cyan, dots: pale }),
    phone(small, { width: 68, height: 100 }),
    appGrid(small, 11, 82, 17, [
      [blue, deep, blue],
      [deep, rose, deep],
      [blue, deep, blue],
    ]),
    watch.frontSolid(rect(9, -16, 32, 84, 8), [blue, deep], 6, 2),
    watch.frontSolid(rect(0, 0, 50, 52, 12), [blue, deep], 9),
    watch.front(rect(7, 7, 36, 38, 7), mist),
  ];
};
