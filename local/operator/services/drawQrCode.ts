import { createHash } from 'node:crypto';

const size = 25;
const corners = [
  [0, 0],
  [size - 7, 0],
  [0, size - 7],
] as const;

/** Looks like the code of an eSIM, and differs for each; no phone can scan it, as there is no eSIM to install. */
export function drawQrCode(content: string): Blob {
  let bits = '';
  for (let part = 0; bits.length < size * size; part++)
    for (const byte of createHash('sha256').update(`${part}${content}`).digest())
      bits += byte.toString(2).padStart(8, '0');
  const isInCorner = (x: number, y: number) =>
    corners.some(([left, top]) => x >= left - 1 && x <= left + 7 && y >= top - 1 && y <= top + 7);
  const dots = [...bits.slice(0, size * size)].map((bit, index) => {
    const [x, y] = [index % size, Math.floor(index / size)];
    return bit === '1' && !isInCorner(x, y) ? `M${x} ${y}h1v1h-1z` : '';
  });
  const eyes = corners.map(
    ([x, y]) => `M${x} ${y}h7v7h-7zM${x + 1} ${y + 1}v5h5v-5zM${x + 2} ${y + 2}h3v3h-3z`,
  );
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2 -2 ${size + 4} ${size + 4}" width="350" height="350"><path fill="#fff" d="M-2-2h${size + 4}v${size + 4}h-${size + 4}z"/><path d="${dots.join('')}${eyes.join('')}"/></svg>`;
  return new Blob([picture], { type: 'image/svg+xml' });
}
