import { createHash } from 'node:crypto';
import { crc32, deflateSync } from 'node:zlib';

const size = 25;
const margin = 2;
const width = (size + 2 * margin) * 12;
const corners = [
  [0, 0],
  [size - 7, 0],
  [0, size - 7],
] as const;

/** Looks like a code, and differs for each content. */
function isDark(bits: string, x: number, y: number): boolean {
  if (x < 0 || y < 0 || x >= size || y >= size) return false;
  for (const [left, top] of corners) {
    // Steps from the middle of the square in the corner: a dot, a gap and a frame.
    const steps = Math.max(Math.abs(x - left - 3), Math.abs(y - top - 3));
    if (steps <= 4) return steps !== 2 && steps !== 4;
  }
  return bits[y * size + x] === '1';
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}

/** The code of an eSIM as a PNG picture. No phone can scan it, as there is no eSIM to install. */
export function paintQrCode(content: string): Buffer {
  let bits = '';
  for (let part = 0; bits.length < size * size; part++)
    for (const byte of createHash('sha256').update(`${part}${content}`).digest())
      bits += byte.toString(2).padStart(8, '0');
  // Each row begins with its filter: none. One byte a pixel.
  const pixels = Buffer.alloc((width + 1) * width, 255);
  for (let y = 0; y < width; y++) {
    pixels[y * (width + 1)] = 0;
    for (let x = 0; x < width; x++)
      if (isDark(bits, Math.floor(x / 12) - margin, Math.floor(y / 12) - margin))
        pixels[y * (width + 1) + x + 1] = 0;
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(width, 4);
  header[8] = 8;
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

export const drawQrCode = (content: string) =>
  new Blob([new Uint8Array(paintQrCode(content))], { type: 'image/png' });
