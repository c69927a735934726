import { Pressable } from '../elements/Pressable';
import { ScrollView } from '../elements/ScrollView';
import { selectedState } from '../elements/selectedState';
import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { useScreenHorizontalPadding } from '../theme/layoutWidths';
import { useFontScale } from '../theme/system';
import type { Segment } from './SegmentedButton';
import { SkeletonLoading } from './SkeletonLoading';
import { Text } from './Text';
import type { TooltipProps } from './Tooltip';
import { useTooltip } from './useTooltip';

export interface SegmentedButtonGroupProps {
  segments: (Segment & { tooltip?: TooltipProps; onPress?: () => void })[];
  selectedIndex: number;
  onChange: (index: number) => void;
}

type PillProps = SegmentedButtonGroupProps['segments'][number] & { selected: boolean };

function iconSize(fontScale: number) {
  if (fontScale >= 3) return 'L';
  return fontScale >= 2 ? 'M' : 'S';
}

function Pill({ label, icon, disabled, selected, accessibilityLabel, tooltip, onPress }: PillProps) {
  const { colors, radii, spacing } = useKvadra().theme;
  const fontScale = useFontScale();
  const { trigger, bubble } = useTooltip(tooltip);
  const enabled = selected ? 'text-interactive-primary' : 'text-neutral-primary';
  const color = disabled ? 'text-interactive-primary_disabled' : enabled;
  if (!label && !icon) return null;
  return (
    <>
      <Pressable
        {...trigger}
        disabled={disabled}
        onPress={() => onPress?.()}
        aria-label={accessibilityLabel ?? label}
        {...selectedState(selected)}
        style={{
          flexShrink: 0,
          alignItems: 'center',
          justifyContent: 'center',
          paddingHorizontal: spacing.M,
          paddingVertical: spacing.S,
          borderRadius: radii.Max,
          backgroundColor: colors[selected ? 'bg-interactive-secondary' : 'bg-neutral-quaternary'],
        }}
      >
        {label ? (
          <Text size="XS" weight={selected ? 'Bold' : 'Normal'} color={color}>
            {label}
          </Text>
        ) : null}
        {icon && <UIIcon name={icon} size={iconSize(fontScale)} fill={colors[color]} />}
      </Pressable>
      {bubble}
    </>
  );
}

/** Room for touch margin and focus ring, which a scroll view would cut. */
const room = 4;

export function SegmentedButtonGroup({ segments, selectedIndex, onChange }: SegmentedButtonGroupProps) {
  const { spacing } = useKvadra().theme;
  const paddingHorizontal = useScreenHorizontalPadding();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      style={{ flexGrow: 0, marginVertical: -room }}
      contentContainerStyle={{ paddingHorizontal, paddingVertical: room, gap: spacing.S }}
    >
      {withKeys(segments).map(({ key, item }, index) => (
        <Pill key={key} onPress={() => onChange(index)} {...item} selected={index === selectedIndex} />
      ))}
    </ScrollView>
  );
}

export function LoadingSegmentedButtonGroup(_: object) {
  return (
    <View style={{ flexDirection: 'row', paddingHorizontal: useScreenHorizontalPadding() }}>
      <SkeletonLoading type="button" />
      <SkeletonLoading type="button" />
      <SkeletonLoading type="button" />
    </View>
  );
}
