const colors: Record<string, string> = {
  b: '#1b3f94',
  g: '#12834a',
  k: '#1c1c1c',
  o: '#f28a24',
  r: '#cf2436',
  s: '#5ba6dd',
  w: '#ffffff',
  y: '#f9cf2c',
};

/** Country, kind and colours. "=" lies, "|" stands, "+" is a Nordic cross from the ground up, "o" a disc. */
const flags = `
  AR=sws AT=rwr BE|kyr BG=wgr CO=ybr DE=kry DK+rw EE=skw EG=rwk ES=ryr FI+wb FR|bwr GA=gyb HR=rwb HU=rwg
  ID=rw IE|gwo IN=owg IS+bwr IT|gwr JPowr BDogr LT=ygr LU=rws LV=rwr MC=rw MT|wr MX|gwr NG|gwg NL=rwb NO+rwb
  PE|rwr PL=wr PT|gr RO|byr RS=rbw RU=wbr SE+by SI=wbr SK=wbr TH=rwbwr UA=sy FO+wbr CA|rwr LAobw YE=rwk
`;
const width = 32;
const height = 24;

const box = (x: number, y: number, w: number, h: number, color: string) =>
  `<path fill="${colors[color]}" d="M${x} ${y}h${w}v${h}H${x}z"/>`;

function draw(kind: string, [...shades]: string): string {
  const [ground = 'w', ...layers] = shades;
  if (kind === '=')
    return shades
      .map((color, at) => box(0, (at * height) / shades.length, width, height / shades.length, color))
      .join('');
  if (kind === '|')
    return shades
      .map((color, at) => box((at * width) / shades.length, 0, width / shades.length, height, color))
      .join('');
  if (kind === 'o')
    return `${box(0, 0, width, height, ground)}<circle cx="16" cy="12" r="7" fill="${colors[layers[0] ?? 'r']}"/>`;
  const bars = layers.map((color, at) => {
    const thickness = layers.length > 1 && at === 0 ? 7 : 4;
    const start = 12 - thickness / 2;
    return box(start, 0, thickness, height, color) + box(0, start, width, thickness, color);
  });
  return box(0, 0, width, height, ground) + bars.join('');
}

const drawings = new Map(
  flags
    .trim()
    .split(/\s+/)
    .map((entry) => [entry.slice(0, 2), draw(entry.charAt(2), entry.slice(3))]),
);

const cross = (thickness: number, color: string) =>
  box(16 - thickness / 2, 0, thickness, height, color) + box(0, 12 - thickness / 2, width, thickness, color);
const diagonals = (thickness: number, color: string) =>
  `<path stroke="${colors[color]}" stroke-width="${thickness}" d="M0 0l32 24M32 0L0 24"/>`;
drawings.set('CH', box(0, 0, width, height, 'r') + box(13.5, 5, 5, 14, 'w') + box(9, 9.5, 14, 5, 'w'));
drawings.set(
  'GB',
  box(0, 0, width, height, 'b') + diagonals(5, 'w') + diagonals(2, 'r') + cross(8, 'w') + cross(5, 'r'),
);
drawings.set('US', draw('=', 'rwrwrwrwrwrwr') + box(0, 0, 14, 13, 'b'));

/** A plain flag with the code where none is drawn. */
export const drawFlag = (code: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="64" height="48">${
    drawings.get(code) ??
    `<path fill="#dfe4ee" d="M0 0h32v24H0z"/><text x="16" y="16" font-family="sans-serif" font-size="11" font-weight="700" text-anchor="middle" fill="#4a5470">${code}</text>`
  }</svg>`;
