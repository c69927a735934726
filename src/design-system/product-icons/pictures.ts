import { type DrawingSet, drawingSets, useDrawingIn } from '../icons/drawingSets';
import * as sources from '../icons/setSources';
import type { Marks } from './draw/block';
import type * as app from './sets/app';
import type * as others from './sets/others';

export type ProductIconName = keyof typeof app | keyof typeof others;
export type Picture = () => Marks;
export type PictureSet = DrawingSet<Marks>;

const fallback: ProductIconName = 'FallbackVeltrumSpecificIcon';
const pictures = drawingSets<Marks>(sources.pictures.ready, sources.pictures.fetched);

/** The picture, or the fallback for a name that no set holds; nothing yet while its set is on its way. */
export function usePicture(name: string): Picture | undefined {
  const member = useDrawingIn(pictures, name);
  const instead = useDrawingIn(pictures, fallback);
  const picture = member ?? instead;
  return picture === 'coming' ? undefined : picture;
}
