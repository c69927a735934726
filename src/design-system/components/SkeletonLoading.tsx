import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { AnimatedView } from '../elements/AnimatedView';
import { horizontalGradient } from '../elements/gradient';
import { useLoadingPart } from '../elements/loadingParts';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import type { Radius } from '../theme/tokens';

export type SkeletonSize = '2XS' | 'XS' | 'S' | 'M' | 'L' | 'XL' | 'MAX';
type SkeletonType = 'circle' | 'rectangle' | 'button';

export interface SkeletonLoadingProps {
  type: SkeletonType;
  size?: SkeletonSize;
  width?: number;
  height?: number;
  alignment?: 'left' | 'center' | 'right';
  /** For rectangles only; wins over everything else. */
  style?: StyleProp<ViewStyle>;
  disableAnimation?: boolean;
}

const diameters = { '2XS': 24, XS: 32, S: 48, M: 64, L: 80, XL: 96, MAX: 100 };
/** `MAX` fills the rest of its row. */
const widths = { '2XS': 25, XS: 50, S: 75, M: 100, L: 125, XL: 150, MAX: undefined };

const shapes: Record<SkeletonType, { size: SkeletonSize; height?: number; radius: Radius }> = {
  circle: { size: 'S', radius: 'Max' },
  rectangle: { size: 'M', height: 22, radius: 'XS' },
  button: { size: 'M', height: 32, radius: 'Max' },
};

const places: Partial<Record<string, ViewStyle>> = {
  center: { alignSelf: 'center' },
  right: { alignSelf: 'flex-end' },
};

const bandWidth = 200;

export function SkeletonLoading(props: SkeletonLoadingProps) {
  const { type, alignment = 'left', style, disableAnimation = false } = props;
  const { colors, spacing, radii } = useKvadra().theme;
  const windowWidth = useWindowDimensions().width;
  useLoadingPart();
  const shape = shapes[type];
  if (!shape) return null;

  const size = props.size ?? shape.size;
  const width = props.width ?? (type === 'circle' ? diameters : widths)[size];
  const height = props.height ?? shape.height ?? diameters[size];
  const grey = colors['bg-neutral-quaternary_mod'];
  return (
    <View
      aria-hidden
      aria-busy
      style={[
        { width, height, margin: spacing['2XS'], borderRadius: radii[shape.radius], backgroundColor: grey },
        { overflow: 'hidden', maxWidth: '100%' },
        width === undefined && { flexGrow: 1, maxHeight: height },
        places[alignment],
        type === 'rectangle' && style,
      ]}
    >
      {!disableAnimation && (
        <AnimatedView
          style={[
            { position: 'absolute', top: 0, bottom: 0, left: 0, width: bandWidth },
            { transform: [{ translateX: -windowWidth }] },
            horizontalGradient(grey, colors['bg-neutral-primary_base'], grey),
          ]}
          animation={{
            from: { transform: [{ translateX: -windowWidth }] },
            to: { transform: [{ translateX: windowWidth }] },
            ms: 1500,
            repeat: true,
          }}
        />
      )}
    </View>
  );
}
