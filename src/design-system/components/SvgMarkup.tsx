import { Parser } from 'htmlparser2';
import { type ComponentType, createElement, type ReactElement, useId } from 'react';
import {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  G,
  Line,
  LinearGradient,
  Path,
  Polygon,
  Polyline,
  RadialGradient,
  Rect,
  Stop,
  Svg,
} from '../elements/svg';

const shapes: Partial<Record<string, ComponentType<object>>> = {
  circle: Circle,
  clipPath: ClipPath,
  defs: Defs,
  ellipse: Ellipse,
  g: G,
  line: Line,
  linearGradient: LinearGradient,
  path: Path,
  polygon: Polygon,
  polyline: Polyline,
  radialGradient: RadialGradient,
  rect: Rect,
  stop: Stop,
} as Record<string, ComponentType<object>>;

const attributes = new Set(
  `id d points x y x1 y1 x2 y2 cx cy r rx ry fx fy width height offset transform opacity fill fill-opacity
  fill-rule clip-path clip-rule stroke stroke-width stroke-opacity stroke-linecap stroke-linejoin
  stroke-miterlimit stroke-dasharray stroke-dashoffset stop-color stop-opacity gradientUnits gradientTransform`.split(
    /\s+/,
  ),
);

const camelCase = (name: string) => name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());

/** Attributes and inline styles as props. Ids are made unique: two drawings with one id blank each other. */
function propsOf({ style = '', ...given }: Record<string, string>, prefix: string) {
  const styles = style.split(';').map((rule) => rule.split(':').map((part) => part.trim()));
  const props: Record<string, string> = {};
  for (const [name = '', value = ''] of [...Object.entries(given), ...styles]) {
    if (!attributes.has(name)) continue;
    const reference = /^url\(["']?#([^"')]+)["']?\)$/.exec(value)?.[1];
    // Addresses outside the drawing are never asked for.
    if (!reference && /url\(/i.test(value)) continue;
    if (reference) props[camelCase(name)] = `url(#${prefix}${reference})`;
    else props[camelCase(name)] = name === 'id' ? prefix + value : value;
  }
  return props;
}

interface Node {
  name: string;
  attributes: Record<string, string>;
  children: ReactElement[];
}

/** The drawing's own size and shapes; what isn't on the lists is left out with all it holds. */
function parseSvg(xml: string, prefix: string) {
  const open: Node[] = [];
  let drawing: Node | undefined;
  const parser = new Parser(
    {
      onopentag: (name, given) => open.push({ name, attributes: given, children: [] }),
      onclosetag() {
        const node = open.pop();
        const parent = open.at(-1);
        if (!node) return;
        if (!parent) {
          if (node.name === 'svg') drawing ??= node;
          return;
        }
        const Shape = Object.hasOwn(shapes, node.name) ? shapes[node.name] : undefined;
        if (!Shape) return;
        const props = { ...propsOf(node.attributes, prefix), key: parent.children.length };
        parent.children.push(createElement(Shape, props, ...node.children));
      },
    },
    { xmlMode: true },
  );
  parser.end(xml);
  if (!drawing) return undefined;
  const { viewBox, width, height, fill } = drawing.attributes;
  const [, , boxWidth, boxHeight] = (viewBox ?? '').split(/[\s,]+/).map(Number);
  return {
    viewBox,
    fill,
    width: Number.parseFloat(width ?? '') || boxWidth,
    height: Number.parseFloat(height ?? '') || boxHeight,
    shapes: drawing.children,
  };
}

interface SvgMarkupProps {
  xml: string;
  /** For shapes without a colour of their own. */
  fill?: string;
}

/** Draws the markup of a vector drawing from a short list of shapes; the markup itself is never injected. */
export function SvgMarkup({ xml, fill }: SvgMarkupProps) {
  const prefix = useId().replace(/\W/g, '');
  const drawing = parseSvg(xml, prefix);
  if (!drawing) return null;
  return (
    <Svg viewBox={drawing.viewBox} width={drawing.width} height={drawing.height} fill={fill ?? drawing.fill}>
      {drawing.shapes}
    </Svg>
  );
}
