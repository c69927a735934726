import { block, centred } from '../draw/block';
import { arc, band, disc, polygon } from '../draw/outlines';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';

const { deep, pink, rose, wine } = palette;

export const HeskoStartIcon = () => {
  const at = centred(106, 160, 12, 122, 122);
  const cap = block(...at.at(-7, -8, 130));
  return [
    phone(at, { width: 106, height: 160 }),
    at.front([...arc(36, 72, 12, 8, 15, 165), ...arc(70, 72, 12, 8, 15, 165)], deep),
    at.front(arc(53, 54, 21, 8, 205, 335), deep),
    cap.frontSolid(band([38, 30, 82, 46], 11), [pink, wine], 12, 4),
    cap.frontSolid(polygon([-14, 4, 46, 26, 32, 62, -14, 46], [5, 5, 26, 26]), [rose, pink], 28),
    cap.frontSolid(disc(10, 58, 6.5), [pink, wine], 5, 8),
  ];
};
