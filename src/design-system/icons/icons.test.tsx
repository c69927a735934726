import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { KvadraProvider, type ThemeMode } from '../theme/KvadraProvider';
import { cut, type Drawing, disc, line } from './draw';
import type { UIIconName } from './iconSets';
import * as app from './sets/app';
import * as first from './sets/first';
import * as others from './sets/others';
import { UIIcon } from './UIIcon';

const index: Record<string, () => Drawing> = { ...first, ...app, ...others };
const layersOf = (drawing: Drawing) =>
  (typeof drawing === 'string' ? [drawing] : drawing).map((layer) =>
    typeof layer === 'string' ? [layer] : layer,
  );

/** Icons with colours of their own; `true` where no part takes the icon's colour. */
const coloured: Partial<Record<string, readonly [colours: string[], whole: boolean]>> = {
  AttentionCircleFilledIcon: [['#FDE408', '#000B2E'], true],
  AttentionCircleOutlineIcon: [['#000B2E'], true],
  BankIDAppDudovuraVevi: [['#39134C', 'white'], true],
  BankIDAppIcon: [['white'], false],
  BankIDDudovuraVevi: [['#39134C'], true],
  CartNewItemIcon: [['#1020F9'], false],
  CriticalFilledIcon: [['#C70505', 'white'], true],
  CursorClassicIcon: [['white'], false],
  CursorClassicInvertedIcon: [['white'], false],
  CursorIcon: [['white'], false],
  CursorInvertedIcon: [['white'], false],
  CursorRaysIcon: [['white'], false],
  CursorRaysInvertedIcon: [['white'], false],
  CursorRipplesIcon: [['white'], false],
  CursorRipplesInvertedIcon: [['white'], false],
  EfakturaFilledIcon: [['white'], false],
  ErrorCircleFilledIcon: [['#C70505', 'white'], true],
  FigmaDudovuraVevi: [['#F24E1E', '#FF7262', '#A259FF', '#1ABCFE', '#0ACF83'], true],
  InfoCircleFilledIcon: [['#1020F9', 'white'], true],
  LightningFilledwithOutlineIcon: [['white'], false],
  LocationFilledwithOutlineIcon: [['white'], false],
  MicrosoftEntraIDDudovuraVevi: [['#66DDFF', '#0294E4', '#074793', '#225086', '#CBF8FF', '#96BCC2'], true],
  NotificationNewIcon: [['#1020F9'], false],
  PendingCircleFilledIcon: [['#F06906', 'white'], true],
  PointerIcon: [['white'], false],
  PointerRaysIcon: [['white'], false],
  PointerRipplesIcon: [['white'], false],
  SlackDudovuraVevi: [['#36C5F0', '#2EB67D', '#ECB22E', '#E01E5A'], true],
  StorybookDudovuraVevi: [['#FE4784'], true],
  SuccessCircleFilledIcon: [['#24A831', 'white'], true],
  VeltrumDudovuraVevi: [['#00C8FF'], true],
  VippsAppDudovuraVevi: [['#FF5B24', 'white'], true],
  VippsAppIcon: [['white'], false],
  WarningCircleFilledIcon: [['#F06906', 'white'], true],
};

test('every drawing is in the index once', () => {
  const files = readdirSync(join(__dirname, 'ui')).map((file) => file.replace('.ts', ''));
  const held = [first, app, others].flatMap(Object.keys);
  expect(held.sort()).toEqual(files.sort());
});

test.each(Object.keys(index))('%s keeps to the grid and to its colours', (name) => {
  const layers = layersOf(index[name]?.() ?? '');
  for (const [path = ''] of layers) {
    expect(path).toMatch(/^(M[\d. -]+([LHVC][\d. -]+)+Z)+$/);
    // A few drawings overhang the margin of 3; bands of white reach 1, the handles of their curves a little more.
    const places = [...path.matchAll(/([MLHVC])([\d. -]+)/g)].flatMap(([, , numbers = '']) =>
      numbers.split(' ').map(Number),
    );
    expect(Math.min(...places)).toBeGreaterThanOrEqual(0.7);
    expect(Math.max(...places)).toBeLessThanOrEqual(31.3);
  }
  const [colours, whole] = coloured[name] ?? [[], false];
  expect(layers.flatMap(([, colour]) => colour ?? [])).toEqual(colours);
  expect(layers.every(([, colour]) => colour)).toBe(whole);
});

test('the drawings stay small', () => {
  const sizes = Object.values(index).map((draw) => layersOf(draw()).join().length);
  expect(sizes.reduce((sum, size) => sum + size, 0) / sizes.length).toBeLessThan(1000);
});

function draw(icon: ReactElement, mode: ThemeMode = 'light') {
  const { container } = render(<KvadraProvider defaultColorMode={mode}>{icon}</KvadraProvider>);
  return container.querySelector('svg');
}

test.each([
  [{ size: 'S' }, 'light', '16', '#000b2e'],
  [{ size: '2XL' }, 'dark', '48', '#ffffff'],
  [{ size: 'M', fill: '#c70505' }, 'dark', '24', '#c70505'],
  [{ size: 'M', fill: null }, 'light', '24', '#000b2e'],
  [{ size: 'xs' as 'S' }, 'light', null, '#000b2e'],
] as const)('%j in %s mode', (props, mode, edge, colour) => {
  const svg = draw(<UIIcon name="RecycleIcon" {...props} />, mode);
  expect([svg?.getAttribute('width'), svg?.getAttribute('height')]).toEqual([edge, edge]);
  expect(svg?.getAttribute('fill')).toBe(colour);
  expect(svg?.querySelector('path')).not.toBeNull();
});

test.each(['constructor', 'toString', '__esModule', 'default', 'closeIcon', 'CloseIcon ', ''])(
  '"%s" draws nothing',
  (name) => {
    expect(draw(<UIIcon name={name as UIIconName} size="M" />)).toBeNull();
  },
);

test('a mark is cut out of every shape that lies there', () => {
  expect(cut(disc(16, 16, 13) + disc(16, 16, 8), line('M12 16H20')).match(/M/g)).toHaveLength(4);
});
