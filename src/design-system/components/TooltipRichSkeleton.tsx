import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { ScrollView } from '../elements/ScrollView';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { Text, type TextLook } from './Text';
import { BubbleWithArrow, type TooltipSkeletonProps } from './TooltipSkeleton';

export interface TooltipButtonProps {
  label: string;
  onPress: () => void;
  visible: boolean;
  accessibilityLabel?: string;
}

export function TooltipButton({ label, onPress, visible, accessibilityLabel }: TooltipButtonProps) {
  const { spacing } = useKvadra().theme;
  return (
    <Pressable
      feedback="button"
      aria-label={accessibilityLabel ?? label}
      disabled={!visible}
      onPress={onPress}
      style={{ minHeight: 32, paddingVertical: 6, alignItems: 'center', justifyContent: 'center' }}
    >
      <View style={{ marginHorizontal: spacing.S }}>
        <Text size="XS" weight="Bold" color="text-interactive-primary_inverted">
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

export interface TooltipRichSkeletonProps extends TooltipSkeletonProps {
  description?: string;
  button?: { label: string; onPress: () => void };
  stepIndicator?: { step: number; total: number };
  onDismiss?: () => void;
  /** While false the bubble is only being measured: nothing in it can be pressed. */
  visible: boolean;
}

const text = { size: 'XS', color: 'text-neutral-primary_inverted' } satisfies TextLook;

/** The bubble of a guided tour: title, text, step, a button to go on and one to leave. */
export function TooltipRichSkeleton(props: TooltipRichSkeletonProps) {
  const { title, description, width, button, stepIndicator, onDismiss, visible, ...side } = props;
  const { colors, spacing, radii } = useKvadra().theme;
  return (
    <BubbleWithArrow {...side}>
      <View
        style={{
          width: 235,
          paddingHorizontal: spacing.M,
          paddingVertical: spacing.S,
          justifyContent: 'center',
          borderRadius: radii.XS,
          backgroundColor: colors['bg-accent-primary_standout'],
        }}
      >
        <View style={{ flexDirection: 'row', justifyContent: 'flex-end' }}>
          {title ? (
            <View style={{ flex: 1 }}>
              <Text {...text} weight="Bold">
                {title}
              </Text>
            </View>
          ) : null}
          {onDismiss && (
            <Pressable
              feedback="fade"
              aria-label={getString('generic_close')}
              disabled={!visible}
              onPress={onDismiss}
              style={{ padding: spacing.XS, marginLeft: spacing.XS, alignSelf: 'flex-start' }}
            >
              <UIIcon name="CloseIcon" size="S" fill={colors['fg-neutral-primary_inverted']} />
            </Pressable>
          )}
        </View>
        {/* Scrolls when large text needs more than the window. */}
        <ScrollView
          style={{ width, flexGrow: 0, flexShrink: 1 }}
          contentContainerStyle={{ paddingVertical: spacing.XS }}
        >
          <Text {...text}>{description}</Text>
        </ScrollView>
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          {stepIndicator && (
            <View style={{ flex: 1, paddingRight: spacing.XS }}>
              <Text {...text}>
                {getString('generic_part_of_whole__format', {
                  part: stepIndicator.step,
                  whole: stepIndicator.total,
                })}
              </Text>
            </View>
          )}
          {button && (
            <View style={{ flex: 1, alignItems: 'flex-end' }}>
              <TooltipButton {...button} visible={visible} />
            </View>
          )}
        </View>
      </View>
    </BubbleWithArrow>
  );
}
