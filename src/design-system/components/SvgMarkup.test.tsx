import { render } from '@testing-library/react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { SvgMarkup } from './SvgMarkup';

const show = (inside: string) =>
  render(
    <KvadraProvider>
      <SvgMarkup fill="#ffffff" xml={`<?xml version="1.0"?><svg viewBox="0 0 64 18">${inside}</svg>`} />
    </KvadraProvider>,
  ).container;

test('draws shapes in the given colour and at their own size', () => {
  const svg = show('<g><path d="M0 0h4v4z" style="fill-rule:evenodd"/></g>').querySelector('svg');
  expect([svg?.getAttribute('width'), svg?.getAttribute('fill')]).toEqual(['64', '#ffffff']);
  expect(svg?.querySelector('g path')?.getAttribute('fill-rule')).toBe('evenodd');
});

test.each([
  '<script>alert(1)</script>',
  '<foreignObject><img src="x" onerror="alert(1)"/></foreignObject>',
  '<image href="https://example.com/x.png"/>',
  '<a href="javascript:alert(1)"><path d="M0 0"/></a>',
  '<path d="M0 0" onclick="alert(1)" fill="url(https://example.com/x.svg#a)"/>',
])('leaves out %s', (inside) => {
  expect(show(inside).innerHTML).not.toMatch(/alert|example|<img|<image/);
});

test('two drawings with one id keep their own colours', () => {
  const drawing = '<defs><linearGradient id="a"/></defs><path d="M0 0" fill="url(#a)"/>';
  const [first, second] = [show(drawing), show(drawing)].map((container) => {
    const id = container.querySelector('linearGradient')?.id;
    expect(container.querySelector('path')?.getAttribute('fill')).toBe(`url(#${id})`);
    return id;
  });
  expect(first).not.toBe(second);
});
