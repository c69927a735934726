import type * as phone from './svg';

/**
 * A browser draws these itself, from the same attributes. What only the phone's library knows (presses on shapes,
 * lists of transforms, styles) has no effect here.
 */
const tags = {
  Circle: 'circle',
  ClipPath: 'clipPath',
  Defs: 'defs',
  Ellipse: 'ellipse',
  G: 'g',
  Line: 'line',
  LinearGradient: 'linearGradient',
  Path: 'path',
  Pattern: 'pattern',
  Polygon: 'polygon',
  Polyline: 'polyline',
  RadialGradient: 'radialGradient',
  Rect: 'rect',
  Stop: 'stop',
  Svg: 'svg',
} satisfies Record<keyof typeof phone, keyof SVGElementTagNameMap>;

export const { Svg, G, Defs, ClipPath, Pattern, LinearGradient, RadialGradient, Stop } = tags;
export const { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect } = tags;
