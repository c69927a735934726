import { block } from '../draw/block';
import { lettering } from '../draw/lettering';
import { disc, hole, moved, polygon, rect, sector } from '../draw/outlines';
import { palette } from '../draw/palette';
import { textLines } from '../masters/certificate';
import { envelope } from '../masters/envelope';
import { phone } from '../masters/phone';
import { sheet } from '../masters/sheet';
import { chip } from '../masters/simCard';

const { blue, blush, cyan, deep, pale, pink, rose, sky, white } = palette;

export const KelvaraIcon = () => {
  const at = block(48, 224);
  const panel = block(90, 226);
  const [x, y] = panel.at(88, 0, 22);
  const mail = (up: number, aside: number) => envelope(block(x + aside, y - up), 30);
  const card = polygon([0, 0, 26, 0, 26, 24, 19, 31, 0, 31], 3);
  return [
    phone(at, { width: 108, height: 154 }),
    at.front(rect(14, 88, 60, 36, 4), {
      from: at.at(14, 0, 100),
      to: at.at(74, 0, 100),
      stops: [
        [0, '#fff', 1],
        [1, '#aae8ff', 1],
      ],
    }),
    at.front([...textLines(16, 76, 58, 12, [1, 1, 0.6], 6), ...moved(card, 56, 16)], cyan),
    panel.front(rect(0, 0, 132, 112, 9), pale, 0, 0.7),
    panel.front([...rect(0, 0, 132, 112, 9), ...hole(rect(2, 2, 128, 108, 7))], sky),
    panel.front(rect(12, 64, 9, 18, 2), blush),
    panel.front(rect(36, 64, 9, 24, 2), rose),
    panel.front([...rect(24, 64, 9, 32, 2), ...rect(48, 64, 9, 38, 2)], pink),
    panel.front(disc(34, 34, 20), blue),
    panel.front(sector(34, 34, 20.5, 0, 90), rose),
    sheet(block(...panel.at(68, -3, 50)), 50, 56, { face: white, round: 4, depth: 3 }),
    panel.front(lettering('KR', 75, 88, 13, 2.4), deep, -3),
    panel.front(textLines(75, 82, 36, 7, [1, 1, 1, 0.6], 3.6), blue, -3),
    panel.front(moved(card, 62, 12), blue),
    panel.front(chip(66, 16, 13, 10), white),
    mail(8, 6),
    mail(0, 0),
  ];
};
