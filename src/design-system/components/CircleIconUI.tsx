import { UIIcon, type UIIconName } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { ColorToken } from '../theme/tokens';
import { Circle, type CircleProps, LoadingCircle } from './Circle';

export interface CircleIconUIProps extends Omit<CircleProps, 'children'> {
  icon: UIIconName;
  fill?: ColorToken;
}

export function CircleIconUI({ icon, fill, ...circle }: CircleIconUIProps) {
  const { colors } = useKvadra().theme;
  return (
    <Circle {...circle}>
      <UIIcon name={icon} size={circle.size === 'XS' ? 'M' : 'L'} fill={fill && colors[fill]} />
    </Circle>
  );
}

/** The skeleton of every circle with an icon. */
export const LoadingCircleIconGraphic = LoadingCircle;
