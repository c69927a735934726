import type { ReactElement } from 'react';
import { View, type ViewProps } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { TooltipProps } from './Tooltip';
import { useTooltip } from './useTooltip';

export interface InteractiveIconProps extends Omit<ViewProps, 'children' | 'ref' | 'onLayout'> {
  /** Shows an icon that tells that a press on the card around it leads somewhere. */
  isInteractive?: boolean;
  interactiveIcon?: UIIconName;
}

interface InteractiveIconRightLayoutProps extends InteractiveIconProps {
  text: ReactElement;
  /** Points at the icon. */
  tooltip?: TooltipProps;
}

export function InteractiveIconRightLayout(props: InteractiveIconRightLayoutProps) {
  const { text, isInteractive, interactiveIcon = 'ChevronRightIcon', tooltip, style, ...row } = props;
  const { colors, spacing } = useKvadra().theme;
  const { trigger, bubble } = useTooltip(tooltip);
  return (
    <View
      {...row}
      // The icon also moves when only the row changes.
      onLayout={trigger.onLayout}
      style={[
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
        // Or the rows below would lie over the bubble.
        tooltip && { zIndex: 1 },
        style,
      ]}
    >
      {text}
      {isInteractive && (
        <View {...trigger} style={{ paddingLeft: spacing.S }}>
          <UIIcon name={interactiveIcon} size="M" fill={colors['fg-interactive-primary']} />
        </View>
      )}
      {isInteractive && bubble}
    </View>
  );
}
