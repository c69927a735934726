import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg } from '../elements/svg';
import { useKvadra } from '../theme/KvadraProvider';
import type { Gradient } from './draw/block';
import { type Layer, layers } from './draw/layers';
import { type Picture, type ProductIconName, usePicture } from './pictures';

export const productIconSizes = { XS: 48, S: 64, M: 96, L: 120, XL: 180, XXL: 240 } as const;
export type ProductIconSize = keyof typeof productIconSizes;

export interface ProductPictureProps {
  /** Names also come from services and content; one that isn't held draws the fallback. */
  name: ProductIconName;
  size?: ProductIconSize;
  /** Inherited by shapes without a colour of their own, of which the present pictures have none. */
  fill?: string | null;
}

/** A product's picture by its name. It says nothing aloud: the text beside it does. */
export function ProductPicture({ name, size, fill }: ProductPictureProps) {
  const { theme } = useKvadra();
  const picture = usePicture(name);
  const id = useId();
  const edge = size && Object.hasOwn(productIconSizes, size) ? productIconSizes[size] : undefined;
  const shapes = picture ? layersOf(picture) : [];
  const gradients = [
    ...new Set(shapes.map((shape) => shape.fill).filter((colour) => typeof colour !== 'string')),
  ];
  // The same picture may stand on a page twice, and one id for both would blank the second.
  const idOf = (gradient: Gradient) => `${id}${gradients.indexOf(gradient)}`;
  return (
    <Svg
      aria-hidden
      viewBox="0 0 240 240"
      width={edge}
      height={edge}
      fill={fill ?? theme.colors['fg-neutral-primary']}
    >
      {gradients.length > 0 && (
        <Defs>
          {gradients.map((gradient) => (
            <GradientDefinition key={idOf(gradient)} id={idOf(gradient)} {...gradient} />
          ))}
        </Defs>
      )}
      {shapes.map(({ path, fill: colour, opacity }) => (
        <Path
          key={`${path}${opacity}`}
          d={path}
          fill={typeof colour === 'string' ? colour : `url(#${idOf(colour)})`}
          opacity={opacity}
        />
      ))}
    </Svg>
  );
}

const GradientDefinition = ({ id, from, to, stops }: Gradient & { id: string }) => (
  <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={from[0]} y1={from[1]} x2={to[0]} y2={to[1]}>
    {stops.map(([offset, colour, opacity]) => (
      <Stop key={offset} offset={offset} stopColor={colour} stopOpacity={opacity} />
    ))}
  </LinearGradient>
);

const drawn = new Map<Picture, Layer[]>();

/** Pictures are worked out once, when first shown. */
function layersOf(picture: Picture) {
  const known = drawn.get(picture) ?? layers(picture());
  drawn.set(picture, known);
  return known;
}
