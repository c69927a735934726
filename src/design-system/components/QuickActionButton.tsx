import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { useFontScale } from '../theme/system';
import { useNameInCard } from './CardTitle';
import { isWide, quickAction } from './quickActionLayout';
import { SkeletonLoading } from './SkeletonLoading';
import { LoadingText, Text } from './Text';
import type { TooltipProps } from './Tooltip';
import { useTooltip } from './useTooltip';

export interface QuickActionButtonProps {
  label: string;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  icon?: UIIconName;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** The wide form, with the label beside the circle. By the font scale, unless given. */
  breakStyle?: boolean;
  tooltip?: TooltipProps;
}

/** Circle and label, below or beside each other. */
function useForm(breakStyle?: boolean) {
  const { spacing } = useKvadra().theme;
  const wide = isWide(breakStyle, useFontScale());
  return wide
    ? ({
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'flex-start',
        // Phones would let a long label run out of the screen.
        maxWidth: '100%',
        gap: spacing.S,
        minHeight: quickAction.wideMinHeight,
      } as const)
    : ({
        alignItems: 'center',
        gap: spacing.S,
        width: quickAction.width,
        minHeight: quickAction.minHeight,
      } as const);
}

const colorsOf = ({ disabled, pressed }: { disabled: boolean; pressed: boolean }) => {
  if (disabled)
    return { circle: 'bg-interactive-primary_disabled', label: 'text-interactive-primary_disabled' } as const;
  return pressed
    ? ({ circle: 'bg-interactive-secondary_active', label: 'text-interactive-primary_active' } as const)
    : ({ circle: 'bg-interactive-secondary', label: 'text-interactive-primary' } as const);
};

export function QuickActionButton(props: QuickActionButtonProps) {
  const { label, onPress, onLongPress, disabled = false, icon, breakStyle, tooltip } = props;
  const { colors, radii } = useKvadra().theme;
  const form = useForm(breakStyle);
  const { trigger, bubble } = useTooltip(tooltip);
  const name = useNameInCard(label);
  return (
    <>
      <Pressable
        {...trigger}
        disabled={disabled}
        onPress={() => onPress?.()}
        onLongPress={onLongPress && (() => onLongPress())}
        feedback={onLongPress ? 'hold' : 'quickAction'}
        aria-label={props.accessibilityLabel ?? name}
        accessibilityHint={props.accessibilityHint}
        style={form}
      >
        {({ pressed }) => {
          const look = colorsOf({ disabled, pressed });
          return (
            <>
              <View
                aria-hidden
                style={{
                  width: quickAction.circle,
                  height: quickAction.circle,
                  alignItems: 'center',
                  justifyContent: 'center',
                  borderRadius: radii.Max,
                  backgroundColor: colors[look.circle],
                }}
              >
                {icon && <UIIcon name={icon} size="L" fill={colors[look.label]} />}
              </View>
              <View style={{ flexShrink: 1 }}>
                <Text
                  size="XS"
                  color={look.label}
                  alignment="center"
                  textProps={{ textBreakStrategy: 'highQuality', android_hyphenationFrequency: 'normal' }}
                >
                  {label}
                </Text>
              </View>
            </>
          );
        }}
      </Pressable>
      {bubble}
    </>
  );
}

export function LoadingQuickActionButton(props: { breakStyle?: boolean; disableAnimation?: boolean }) {
  const { breakStyle, disableAnimation } = props;
  const form = useForm(breakStyle);
  return (
    // A fixed height, as the margin round the circle would make it higher than the button.
    <View style={[form, { width: quickAction.width, height: form.minHeight }]}>
      <SkeletonLoading type="circle" disableAnimation={disableAnimation} />
      <LoadingText size="XS" alignment="center" widthSize="XS" disableAnimation={disableAnimation} />
    </View>
  );
}
