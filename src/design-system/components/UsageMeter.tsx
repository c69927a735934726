import type { AccessibilityRole, AccessibilityValue, Role } from 'react-native';
import { type Elements, View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import { SkeletonLoading } from './SkeletonLoading';
import { LoadingText, Text } from './Text';

/** What a caller may tell screen readers in place of the meter's own words. */
export interface MeterAccessibility {
  accessible?: boolean;
  accessibilityRole?: AccessibilityRole;
  accessibilityValue?: AccessibilityValue;
}

interface UsageMeterProps extends MeterAccessibility {
  title: string;
  bar: ProgressBarProps;
  start: string;
  end: string | { icon: Elements };
}

const looks = {
  title: { type: 'Title', size: 'XS', weight: 'Bold' },
  label: { size: '2XS', color: 'text-neutral-secondary' },
} as const;

function Rows({ title, bar, start, end }: Record<'title' | 'bar' | 'start' | 'end', Elements>) {
  const { spacing } = useKvadra().theme;
  return (
    <>
      {title}
      <View style={{ paddingVertical: spacing.XS }}>{bar}</View>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: spacing.S,
        }}
      >
        <View style={{ flexShrink: 1 }}>{start}</View>
        <View style={{ flexShrink: 1 }}>{end}</View>
      </View>
    </>
  );
}

export function UsageMeter(props: UsageMeterProps) {
  const { title, bar, start, end, accessible = true, accessibilityRole, accessibilityValue } = props;
  const label = [title, start, typeof end === 'string' && end].filter(Boolean).join(', ');
  return (
    <View
      accessible={accessible}
      role={(accessibilityRole ?? 'progressbar') as Role}
      // Screen readers don't read what is inside a meter.
      aria-label={label}
      aria-valuemin={accessibilityValue?.min}
      aria-valuemax={accessibilityValue?.max}
      aria-valuenow={accessibilityValue?.now}
      aria-valuetext={accessibilityValue?.text}
      style={{ width: '100%' }}
    >
      <Rows
        title={<Text {...looks.title}>{title}</Text>}
        bar={<ProgressBar {...bar} />}
        start={<Text {...looks.label}>{start}</Text>}
        end={typeof end === 'string' ? <Text {...looks.label}>{end}</Text> : end.icon}
      />
    </View>
  );
}

/** The skeleton of every meter. */
export function LoadingUsage({ disableAnimation }: { title?: string; disableAnimation?: boolean }) {
  const label = <LoadingText {...looks.label} widthSize="2XS" disableAnimation={disableAnimation} />;
  return (
    <View style={{ width: '100%' }}>
      <Rows
        title={<LoadingText {...looks.title} widthSize="L" disableAnimation={disableAnimation} />}
        bar={<SkeletonLoading type="rectangle" size="MAX" height={12} disableAnimation={disableAnimation} />}
        start={label}
        end={label}
      />
    </View>
  );
}
