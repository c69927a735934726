import type { FlexStyle } from 'react-native';
import { type Elements, View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import type { ColorToken } from '../theme/tokens';
import { SkeletonLoading } from './SkeletonLoading';

export type CircleSize = 'XS' | 'S';
const diameters = { XS: 40, S: 56 };
const diameterOf = (size?: CircleSize) => (size === 'XS' ? diameters.XS : diameters.S);

export interface CircleProps {
  size?: CircleSize;
  backgroundColor?: ColorToken;
  /** Where it stands across its parent. */
  alignment?: FlexStyle['alignSelf'];
  children?: Elements;
}

/** The round ground of icons, initials and flags. */
export function Circle({ size, backgroundColor, alignment = 'center', children }: CircleProps) {
  const { colors, radii } = useKvadra().theme;
  const diameter = diameterOf(size);
  return (
    <View
      style={{
        width: diameter,
        height: diameter,
        borderRadius: radii.Max,
        overflow: 'hidden',
        alignSelf: alignment,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: backgroundColor && colors[backgroundColor],
      }}
    >
      {children}
    </View>
  );
}

export const LoadingCircle = ({ size }: { size?: CircleSize }) => (
  <SkeletonLoading type="circle" width={diameterOf(size)} height={diameterOf(size)} alignment="center" />
);
