import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { render } from '@testing-library/react';
import { KvadraProvider } from '../theme/KvadraProvider';
import type { Marks, Shape } from './draw/block';
import { layers } from './draw/layers';
import { ProductPicture, type ProductPictureProps } from './ProductPicture';
import type { Picture, ProductIconName } from './pictures';
import * as app from './sets/app';
import * as others from './sets/others';

const index: Record<string, Picture> = { ...app, ...others };
const shapesOf = (marks: Marks): Shape[] => (Array.isArray(marks) ? marks.flatMap(shapesOf) : [marks]);

test('every drawing is in the index once', () => {
  const files = readdirSync(join(__dirname, 'art')).map((file) => file.replace('.ts', ''));
  expect([app, others].flatMap(Object.keys).sort()).toEqual(files.sort());
});

test.each(Object.keys(index))('%s stays on the canvas, in colours of its own', (name) => {
  const shapes = shapesOf(index[name]?.() ?? []);
  const places = shapes.flatMap(({ outline }) =>
    outline.flatMap(({ from, steps }) => [from, ...steps.map((step) => step.at(-1) ?? from)].flat()),
  );
  expect(Math.min(...places)).toBeGreaterThanOrEqual(0);
  expect(Math.max(...places)).toBeLessThanOrEqual(240);
  const colours = shapes.map(({ fill }) => fill).filter((fill) => typeof fill === 'string');
  expect(colours.filter((colour) => !/^#([\da-f]{3}){1,2}$/.test(colour))).toEqual([]);
});

test('the drawings stay small', () => {
  const sizes = Object.values(index).map(
    (draw) =>
      layers(draw())
        .map(({ path }) => path)
        .join().length,
  );
  expect(sizes.reduce((sum, size) => sum + size, 0) / sizes.length).toBeLessThan(3000);
});

function draw(props: ProductPictureProps, mode: 'light' | 'dark' = 'light') {
  const { container } = render(
    <KvadraProvider defaultColorMode={mode}>
      <ProductPicture {...props} />
    </KvadraProvider>,
  );
  const svg = container.querySelector('svg');
  return { svg, art: svg?.innerHTML, edges: [svg?.getAttribute('width'), svg?.getAttribute('height')] };
}

test.each([
  ['XS', '48'],
  ['S', '64'],
  ['M', '96'],
  ['L', '120'],
  ['XL', '180'],
  ['XXL', '240'],
  ['xs', null],
  ['2XL', null],
  [undefined, null],
])('size %s gives edges of %s', (size, edge) => {
  const { svg, edges } = draw({ name: 'ESIMIcon', size: size as ProductPictureProps['size'] });
  expect(edges).toEqual([edge, edge]);
  expect(svg?.getAttribute('viewBox')).toBe('0 0 240 240');
});

test('neither the colour mode nor a given fill changes the picture', () => {
  const [light, dark, filled] = [
    draw({ name: 'VPNIcon' }),
    draw({ name: 'VPNIcon' }, 'dark'),
    draw({ name: 'VPNIcon', fill: '' }),
  ];
  expect([light, dark, filled].map(({ svg }) => svg?.getAttribute('fill'))).toEqual([
    '#000b2e',
    '#ffffff',
    '',
  ]);
  expect(new Set([light, dark, filled].map(({ art }) => art)).size).toBe(1);
});

test.each(['constructor', 'toString', 'default', 'esimicon', 'ESIMIcon ', ''])(
  '"%s" draws the fallback',
  (name) => {
    expect(draw({ name: name as ProductIconName }).art).toBe(
      draw({ name: 'FallbackVeltrumSpecificIcon' }).art,
    );
  },
);
