import { UIIcon, type UIIconName, type UIIconSize } from '../icons';
import type { Spacing, SpacingScale } from '../theme/tokens';
import { Image } from './Image';
import type { PictureSource } from './pictureSource';

/** A small mark beside a text. */
export type ImageOrIcon =
  | { type: 'icon'; iconName: UIIconName; size?: UIIconSize }
  | { type?: 'graphic'; imgSrc: PictureSource; size?: Spacing | { width?: number; height?: number } };

export function renderImageOrIcon(spacing: SpacingScale, item?: ImageOrIcon) {
  if (!item) return null;
  if (item.type === 'icon') return <UIIcon name={item.iconName} size={item.size ?? 'M'} />;
  const { imgSrc, size = 'M' } = item;
  const { width = spacing.M, height = spacing.M } =
    typeof size === 'string' ? { width: spacing[size], height: spacing[size] } : size;
  return <Image source={imgSrc} imageStyle={{ width, height }} />;
}
