import { Path, Svg } from '../elements/svg';
import { useKvadra } from '../theme/KvadraProvider';
import type { Color } from '../theme/tokens';
import type { Drawing } from './draw';
import { type UIIconName, useDrawing } from './iconSets';

export const uiIconSizes = { S: 16, M: 24, L: 32, XL: 40, '2XL': 48 } as const;
export type UIIconSize = keyof typeof uiIconSizes;

export interface UIIconProps {
  name: UIIconName;
  size?: UIIconSize;
  /** The theme's primary foreground unless given; shapes with a colour of their own keep it. */
  fill?: Color | null;
}

/** An interface icon by its name. It says nothing aloud: label the control that holds it. */
export function UIIcon({ name, size, fill }: UIIconProps) {
  const { theme } = useKvadra();
  const drawing = useDrawing(name);
  if (!drawing) return null;
  const edge = size && Object.hasOwn(uiIconSizes, size) ? uiIconSizes[size] : undefined;
  return (
    <Svg
      aria-hidden
      viewBox="0 0 32 32"
      width={edge}
      height={edge}
      fill={fill ?? theme.colors['fg-neutral-primary']}
    >
      {drawing === 'coming' ? null : layers(drawing)}
    </Svg>
  );
}

const drawn = new Map<() => Drawing, React.ReactNode>();

/** Drawings are worked out once, when first shown. */
function layers(draw: () => Drawing) {
  const known = drawn.get(draw);
  if (known) return known;
  const drawing = draw();
  const paths = (typeof drawing === 'string' ? [drawing] : drawing).map((layer) => {
    const [path, colour] = typeof layer === 'string' ? [layer] : layer;
    return <Path key={path} d={path} fill={colour} />;
  });
  drawn.set(draw, paths);
  return paths;
}
