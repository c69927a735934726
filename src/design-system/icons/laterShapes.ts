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

/** Four corner marks by their outer edges; each arm is `arm` long. */
export function cornerMarks(left: number, top: number, right: number, bottom: number, arm: number) {
  const [l, t, r, b, a] = [left + 1, top + 1, right - 1, bottom - 1, arm - 2];
  return `M${l + a} ${t}H${l}V${t + a}M${r - a} ${t}H${r}V${t + a}M${l + a} ${b}H${l}V${b - a}M${r - a} ${b}H${r}V${b - a}`;
}

/** A folder by its outer edges, its tab at the left. */
export const folder = (left: number, top: number, right: number, bottom: number) =>
  `M${left + 1} ${top + 3}a2 2 0 0 1 2 -2h6.6l2.6 3.3H${right - 3}a2 2 0 0 1 2 2V${bottom - 3}a2 2 0 0 1 -2 2H${left + 3}a2 2 0 0 1 -2 -2Z`;

export const bolt = 'M18 4L10 18.2H14.7V28L22.2 13.8H18Z';
export const flag =
  'M7 5.7C8.2 5.1 9.4 4.9 10.6 4.9C14.5 4.9 17.5 7.1 21.4 7.1C22.6 7.1 23.8 6.9 25 6.3V19.3C23.8 19.9 22.6 20.1 21.4 20.1C17.5 20.1 14.5 17.9 10.6 17.9C9.4 17.9 8.2 18.1 7 18.7Z';
export const flame =
  'M13.2 3.7C16.5 8.5 26 11.5 26 20C26 25.4 21.8 29 16 29S6 25.4 6 20C6 16 8 13.4 10 10.2C10.4 11.6 11.2 12.8 12.6 13.4C14.4 10.4 14.6 7.2 13.2 3.7Z';
export const innerFlame =
  'M18.7 13.2C20.4 15.4 21.4 17.8 21.4 20.4C21.4 23.7 19.4 25.9 16.7 25.9C14.5 25.9 12.9 24.5 12.8 22.4C16.4 22.6 18.9 19 18.7 13.2Z';
export const heart =
  'M16 8.3C14.8 6.8 13.1 6 11.1 6C7.7 6 5 8.7 5 12.1C5 17.5 10 21 16 26C22 21 27 17.5 27 12.1C27 8.7 24.3 6 20.9 6C18.9 6 17.2 6.8 16 8.3Z';
export const navigator = 'M24.6 7.4L6 15.8L13.6 18.4L16.2 26Z';
export const playMark = 'M12 10L22 16.5L12 23Z';
export const sunRays =
  'M16 4V7M16 25V28M4 16H7M25 16H28M9.64 9.64L7.51 7.51M22.36 9.64L24.49 7.51M22.36 22.36L24.49 24.49M9.64 22.36L7.51 24.49';

/** The strokes and bars of the small hash sign. */
export const hashBars = () =>
  [
    'M14 9.3H15.3L12.7 22.7H11.5Z',
    'M19.1 9.3H20.4L17.8 22.7H16.5Z',
    'M11.2 13H21.6V14.1H11.2Z',
    'M10.3 17.9H20.7V19H10.3Z',
  ].map((bar) => grow(bar, 0.3));

/** The letters K and i, a sparkle for the dot. */
export const kiLetters = () =>
  solid('M4.7 6.5H7.9V15L16 6.5H20.3L12.6 14.6L20.8 26.5H16.9L10.2 17.1L7.9 19.5V26.5H4.7Z') +
  box(23.3, 12.5, 26.3, 26.5) +
  sparkle(24.8, 8, 2.5);

/** Marks of the smileys. */
export const laughingEyes = 'M11 14A1.9 1.9 0 0 1 14 14M18 14A1.9 1.9 0 0 1 21 14';
export const smile = 'M11.5 18C12.5 20 14 21 16 21S19.5 20 20.5 18';
export const frown = 'M11 20C12.2 18 14 17 16 17S19.8 18 21 20';
export const laugh = () =>
  grow('M10.8 18.8C14 19.1 18 19.1 21.2 18.8C20.6 21.6 18.6 23.2 16 23.2S11.4 21.6 10.8 18.8Z', 0.8);
export const ovalEyes = () =>
  solid('M13.5 12A1.5 2 0 0 1 13.5 16A1.5 2 0 0 1 13.5 12ZM18.5 12A1.5 2 0 0 1 18.5 16A1.5 2 0 0 1 18.5 12Z');

/** The pointing hand solid, with soft knuckles; its fingertip is at 12.8, 3 and its cuff reaches to y 29. */
export const softHand = () =>
  solid(
    'M11 15.5V4.8A1.8 1.8 0 0 1 14.6 4.8V11.7C15.7 10.7 17.6 11.1 18.1 12.5C19.2 11.7 21.1 12.1 21.6 13.6C23 12.9 25 13.6 25 15.6V20C25 21.8 23.6 22.1 23.6 23.6H11.2C11 20.8 7.6 18.4 6.2 14.9C5.4 12.7 8.2 11.5 9.4 13.3Z',
  );
/** Rays and ripples about the fingertip of a smaller hand. */
export const tapRays = () =>
  line(
    [270, 315, 0, 45, 90].map((b) => `M${polar(14.5, 10.1, 4.4, b)}L${polar(14.5, 10.1, 6.1, b)}`).join(''),
  );
export const tapRipples = () => line(arc(16, 13, 9, 250, 110) + arc(16, 13, 5, 258, 102));

/** A fist with its thumb up, to stand beside a cuff (6 to 10, 14 to 26). */
export const thumb =
  'M10 14.5C13.4 13.2 15.9 9.6 16.2 5.2C16.3 4.4 16.9 4 17.6 4C19.6 4 20.6 5.6 20.6 7.4C20.6 9.2 20.1 11 19.2 12.6H24A1.85 1.85 0 0 1 24.6 16.2A1.8 1.8 0 0 1 24 19.7A1.8 1.8 0 0 1 23 23A1.8 1.8 0 0 1 21.4 26.2H15C13 26.2 12 25.2 10 25.2Z';
export const pushPin = 'M10.5 4H21.5V7L19 9V12.5L22 15.5V19H10V15.5L13 12.5V9L10.5 7Z';
export const funnel = 'M5 5.93H27L18.5 14.43V26L13.5 21.8V14.43Z';
export const speaker = 'M5 10H11L19 4V28L11 22H5Z';
export const waterDrop = 'M16 3.9C18.4 8 25 13 25 19A9 9 0 0 1 7 19C7 13 13.6 8 16 3.9Z';
export const waterShine = 'M11.8 16C10.7 18.4 10.8 20.9 12.2 23';
/** A wrench that stands upright, open at the left side of its handle. */
export const wrench =
  'M13.3 16.78A7.5 7.5 0 0 1 13.3 2.78V10.8H18.7V2.78A7.5 7.5 0 0 1 18.7 16.78V29.15A2.7 2.7 0 0 1 13.3 29.15';
/** The talking robot's head, a speech bubble. */
export const robotHead = 'M12.2 9.5H19.8A7.6 7.6 0 0 1 19.8 24.7V28.2L15.5 24.7H12.2A7.6 7.6 0 0 1 12.2 9.5Z';

/** An arrow anticlockwise round the grid, open at the left. */
export const backRing = () => line(`${arc(16, 16, 12, 315, 265)}M7.5 3.7V7.5H11.3`);

/** A quarter of the four-armed logo, the upper left. */
export const logoArm = () =>
  line('M5.75 12.55H12.55', 5.5) + solid('M15.3 8.5H12.55A2.75 2.75 0 1 1 15.3 5.75Z');

/** The six teeth of the small cog in the middle. */
export const cogTeeth = (reach: number, width = 2) =>
  [15, 75, 135, 195, 255, 315].map((b) =>
    line(`M${polar(16, 16, 3, b)}L${polar(16, 16, reach, b)}`, width, 'flat'),
  );
/** The four discs of a value chain. */
export const chainDiscs = () => [7, 25].flatMap((x) => [disc(x, 7, 4), disc(x, 25, 4)]).join('');
