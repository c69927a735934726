import { disc, line, ring } from './draw';

/** Where the round part of a "p" begins. */
const p = (left: number) => line(`M${left} 5.4V17.9`, 2.6, 'flat') + ring(left + 3.9, 9.3, 5.2, 2.6);

const letters = [
  line('M2.6 1.2L8.8 13.2L15 1.2', 2.6, 'flat'),
  line('M20.4 4.1V14.5', 2.6, 'flat') + disc(20.4, 1.8, 1.7),
  p(26.4),
  p(40),
  line(
    'M61.4 6.9C60.6 5.9 59.2 5.4 57.6 5.4C55.5 5.4 54.3 6.2 54.3 7.4C54.3 10.3 61.9 8 61.9 11.1C61.9 12.5 60.2 13.2 58 13.2C56.1 13.2 54.5 12.6 53.5 11.3',
    2.6,
    'flat',
  ),
];

/** The name of the payment app in plain letters, as markup for the button that opens it; it takes the label's colour. */
export const vippsWordMark = `<svg width="64" height="18" viewBox="0 0 64 18"><path d="${letters.join('')}"/></svg>`;
