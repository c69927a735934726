import { Pressable } from '../elements/Pressable';
import { selectedState } from '../elements/selectedState';
import { View } from '../elements/View';
import { UIIcon, type UIIconName, type UIIconSize } from '../icons';
import type { TextSize } from '../theme/fonts';
import { useKvadra } from '../theme/KvadraProvider';
import { useSystemColorScheme } from '../theme/system';
import { SkeletonLoading } from './SkeletonLoading';
import { Text } from './Text';

export interface Segment {
  label?: string;
  /** Shown when there is no label. */
  icon?: UIIconName;
  disabled?: boolean;
  accessibilityLabel?: string;
}

export interface SegmentedButtonProps {
  segments: Segment[];
  selectedIndex: number;
  onChange: (index: number) => void;
  size?: TextSize;
  /** Announces the place of each segment: "1 of 2". */
  accessiblityHintSeparator?: string;
}

const iconSizes: Record<TextSize, UIIconSize> = {
  '2XS': 'S',
  XS: 'S',
  S: 'S',
  M: 'M',
  L: 'L',
  XL: 'XL',
  '2XL': '2XL',
};

const keyOf = ({ label, icon }: Segment, index: number) => `${index}${label || icon}`;

const useTrack = () =>
  ({ flexDirection: 'row', borderRadius: useKvadra().theme.radii.S, padding: 2 }) as const;

export function SegmentedButton(props: SegmentedButtonProps) {
  const { segments, selectedIndex, onChange, size = '2XS', accessiblityHintSeparator: separator } = props;
  const { colors } = useKvadra().theme;
  const isDeviceDark = useSystemColorScheme() === 'dark';
  const tile = {
    // Lighter than the track in dark mode too.
    backgroundColor: colors['bg-neutral-tertiary'],
    borderColor: colors['border-neutral-primary'],
    boxShadow: isDeviceDark ? undefined : '1px 3px 2.22px rgba(0, 0, 0, 0.12)',
  };
  return (
    <View style={[useTrack(), { backgroundColor: colors['bg-neutral-quaternary'] }]}>
      {segments.map((segment, index) => (
        <Pressable
          key={keyOf(segment, index)}
          feedback="fade"
          disabled={segment.disabled}
          onPress={() => onChange(index)}
          aria-label={segment.accessibilityLabel || segment.label}
          accessibilityHint={separator && `${index + 1} ${separator} ${segments.length}`}
          {...selectedState(index === selectedIndex)}
          style={[
            {
              flex: 1,
              alignItems: 'center',
              justifyContent: 'center',
              paddingVertical: 6,
              paddingHorizontal: 4,
            },
            { borderRadius: 7, borderWidth: 0.5, borderColor: 'transparent' },
            index === selectedIndex && tile,
          ]}
        >
          {segment.label ? (
            <Text size={size} weight="Bold" alignment="center" enhancement={{ maxWidth: '100%' }}>
              {segment.label}
            </Text>
          ) : (
            segment.icon && <UIIcon name={segment.icon} size={iconSizes[size]} />
          )}
        </Pressable>
      ))}
    </View>
  );
}

export function LoadingSegmentedButton({ segments }: Pick<SegmentedButtonProps, 'segments'>) {
  return (
    <View style={useTrack()}>
      {segments.map((segment, index) => (
        <SkeletonLoading key={keyOf(segment, index)} type="button" size="MAX" />
      ))}
    </View>
  );
}
