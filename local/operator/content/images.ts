import type { Handler } from '../handler';
import { findFlag } from './flags';

const svg = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size * 2}" height="${size * 2}">${content}</svg>`;

const tile = (color: string, shape: string) =>
  svg(64, `<rect width="64" height="64" rx="16" fill="${color}"/><g fill="#fff">${shape}</g>`);
const shield = '<path d="M32 12l18 6v13c0 11-8 18-18 22-10-4-18-11-18-22V18z"/>';

const pictures: Record<string, string> = {
  'products/quelta': tile('#7a3fd1', '<circle cx="32" cy="32" r="16"/>'),
  'products/security': tile('#1c16c5', shield),
  'products/tavrel': tile('#0e7c66', `${shield}<path fill="#0e7c66" d="M24 31l6 6 11-12 3 3-14 15-9-9z"/>`),
  'products/sim': tile(
    '#1f5fbf',
    '<path d="M20 12h17l9 9v31H20z"/><path fill="#1f5fbf" d="M26 30h14v14H26z"/>',
  ),
  'devices/phone': svg(
    64,
    '<rect x="16" y="2" width="32" height="60" rx="7" fill="#6f7ca8"/><rect x="17" y="3" width="30" height="58" rx="6" fill="#20263b"/><rect x="20" y="7" width="24" height="50" rx="3" fill="#7fb2ff"/><path d="M20 40l9-9 7 7 8-12v28a3 3 0 0 1-3 3H23a3 3 0 0 1-3-3z" fill="#1c16c5"/>',
  ),
  'devices/router': svg(
    64,
    '<path stroke="#6f7ca8" stroke-width="4" stroke-linecap="round" d="M14 40V14M50 40V14"/><rect x="6" y="38" width="52" height="16" rx="5" fill="#6f7ca8"/><path stroke="#b5ffd9" stroke-width="3" stroke-linecap="round" d="M15 46h6M26 46h6"/>',
  ),
  'shop/campaign': landscape('campaign'),
};

function hueOf(name: string): number {
  return [...name.toLowerCase()].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
}

/** Sky, sun and hills, in colours that follow from the name. Cards show the middle of the square, half as high. */
function landscape(name: string): string {
  const hue = hueOf(name);
  const shade = (turn: number, lightness: number) => `hsl(${(hue + turn) % 360} 55% ${lightness}%)`;
  return svg(
    320,
    `<path fill="${shade(0, 82)}" d="M0 0h320v320H0z"/><circle cx="232" cy="116" r="26" fill="#ffe08a"/><path fill="${shade(30, 60)}" d="M0 212l90-78 70 56 62-42 98 74v98H0z"/><path fill="${shade(60, 38)}" d="M0 232c80-40 150-30 320 4v84H0z"/>`,
  );
}

/** Of channels and streaming services: their first letter, each on a colour of its own. */
const logo = (name: string) =>
  tile(
    `hsl(${hueOf(name)} 60% 38%)`,
    `<text x="32" y="44" font-family="sans-serif" font-size="34" font-weight="700" text-anchor="middle">${name.charAt(0).toUpperCase()}</text>`,
  );

function draw(path: string): string | undefined {
  const [folder, file = ''] = path.split('/');
  if (folder === 'flags') return findFlag(file.slice(0, 2).toUpperCase());
  if (folder === 'countries' || folder === 'continents' || folder === 'messages' || folder === 'articles')
    return landscape(file.replace('Continent_', ''));
  if (folder === 'logos') return logo(file);
  return pictures[path];
}

/** Pictures that the configuration and the records name, drawn when asked for. */
export const images: Handler = (_, response, { pathname }) => {
  const [, path] = /^\/images\/([\w/-]+?)(?:_[123]X)?\.png$/.exec(pathname) ?? [];
  const picture = path && draw(path);
  if (!picture) return false;
  response.writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=3600' });
  response.end(picture);
  return true;
};
