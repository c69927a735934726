import { arc, box, cut, disc, grow, line, polar, solid } from './draw';

// Shapes of icons that only content names, apart from `shapes` so that the app doesn't load them at its start.

export const battery = 'M4 9H25.12V12H28V20H25.12V23H4Z';
/** Its point is half a unit low. */
export const backspaceKey = 'M10.2 8H28V24H10.2L4 16.5Z';
export const ribbon = 'M9 6H23V26L16 19L9 26Z';
/** Two chevrons that point right. */
export const chevrons = 'M9.25 7L16.75 16L9.25 25M15.25 7L22.75 16L15.25 25';
export const moon = 'M27.98 16.68A12 12 0 1 1 15.32 4.02A9 9 0 1 0 27.98 16.68Z';

/** The folded page, open at its lower right for a badge: where its bottom and its right edge end. */
export const openPage = (x: number, y: number) => `M${x} 28H7V4H17.59L25 11.41V${y}M18 4V11H25`;

/** A solid four-pointed star. */
export function sparkle(x: number, y: number, reach: number) {
  const [tip, waist] = [reach - 0.4, 0.2 * reach];
  const corners = [0, 90, 180, 270].map((b) => `${polar(x, y, tip, b)}L${polar(x, y, waist * 1.41, b + 45)}`);
  return grow(`M${corners.join('L')}Z`, 0.4);
}

/** The letters A and i, a sparkle for the dot. */
export const aiLetters = () =>
  cut(
    solid('M4 26.5L11.2 6.5H14.8L22 26.5H18.5L16.9 21.8H9.1L7.5 26.5Z'),
    solid('M13 10.2L15.9 18.8H10.1Z'),
  ) +
  box(24, 12.5, 27, 26.5) +
  sparkle(25.5, 8, 2.5);

/** The identity service's eight bars by their left, top and thickness. */
export const bankBars = (left: number, top: number, unit: number) =>
  (
    [
      [0, 0],
      [0, 2],
      [0, 3],
      [1, 1],
      [1, 2],
      [2, 0],
      [2, 1],
      [2, 3],
    ] as const
  )
    .map(([column, row]) => [left + (4 * column + 0.5) * unit, top + (2 * row + 0.5) * unit])
    .map(([x, y]) => line(`M${x} ${y}h${2 * unit}`, unit))
    .join('');
export const appTile = () =>
  solid(
    'M11.2 3H20.8C26.6 3 29 5.4 29 11.2V20.8C29 26.6 26.6 29 20.8 29H11.2C5.4 29 3 26.6 3 20.8V11.2C3 5.4 5.4 3 11.2 3Z',
  );

export const chatbot = 'M7 11H25V23H22V28L16.5 23H7Z';
export const chatbotEars = () => line('M7 14A3 3 0 0 0 7 20M25 14A3 3 0 0 1 25 20M16 8V10') + disc(16, 6, 2);

/** The casting screen with its waves, by its lower edge. */
export const castScreen = (bottom: number) =>
  line(
    `M4.15 ${bottom - 16.5}V8.15A2 2 0 0 1 6.15 6.15H25.85A2 2 0 0 1 27.85 8.15V${bottom - 3.15}A2 2 0 0 1 25.85 ${bottom - 1.15}H19.5`,
    2.3,
  ) +
  line(arc(3, bottom, 8, 0, 90) + arc(3, bottom, 12.3, 0, 90), 2.3, 'flat') +
  solid(`M3 ${bottom}V${bottom - 4}A4 4 0 0 1 7 ${bottom}Z`);

export const nightSky = () => sparkle(21, 11, 3) + disc(25, 5.5, 1) + disc(26.5, 13.5, 1);
