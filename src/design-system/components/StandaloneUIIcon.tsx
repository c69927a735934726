import { View } from '../elements/View';
import { UIIcon, type UIIconName, type UIIconProps, type UIIconSize, uiIconSizes } from '../icons';
import { SkeletonLoading } from './SkeletonLoading';

export interface StandaloneUIIconProps extends Omit<UIIconProps, 'name'> {
  icon: UIIconName;
}

export const StandaloneUIIcon = ({ icon, size = 'M', ...props }: StandaloneUIIconProps) => (
  <UIIcon name={icon} size={size} {...props} />
);

const diameters: Partial<Record<UIIconSize, number>> = { S: 16, M: 24, L: 32 };

interface LoadingStandaloneUIIconProps {
  size?: UIIconSize;
  disableAnimation?: boolean;
}

export function LoadingStandaloneUIIcon({ size = 'M', disableAnimation }: LoadingStandaloneUIIconProps) {
  const diameter = diameters[size] ?? 24;
  const side = uiIconSizes[size];
  return (
    // As large as the icon to come, so that nothing moves when it does.
    <View style={{ width: side, height: side, alignItems: 'center', justifyContent: 'center' }}>
      <SkeletonLoading type="circle" width={diameter} height={diameter} disableAnimation={disableAnimation} />
    </View>
  );
}
