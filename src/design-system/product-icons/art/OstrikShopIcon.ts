import { block } from '../draw/block';
import { band, disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { appGrid } from '../masters/appGrid';
import { browserWindow } from '../masters/browserWindow';
import { phone } from '../masters/phone';

const { blue, cyan, deep, mist, pale, rose } = palette;

export const OstrikShopIcon = () => {
  const shop = block(36, 208);
  const [tab, small, watch] = [block(...shop.at(86, 10, 58)), block(88, 230), block(182, 217)];
  const cart = [
    ...band([10, 53, 17, 53, 22, 40, 39, 40, 43, 49, 19, 49], 3.5),
    ...disc(26, 34, 3),
    ...disc(36, 34, 3),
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
    watch.sideSolid(disc(-27, 26, 23), [blue, blue], 24, 13),
    watch.side(disc(-27, 26, 20), deep, 13),
    watch.frontSolid(rect(0, 0, 50, 52, 12), [blue, deep], 9),
    watch.front(rect(7, 7, 36, 38, 7), mist),
  ];
};
