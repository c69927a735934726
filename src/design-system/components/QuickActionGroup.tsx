import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { View, type ViewElement } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { useFontScale } from '../theme/system';
import {
  LoadingQuickActionButton,
  QuickActionButton,
  type QuickActionButtonProps,
} from './QuickActionButton';
import { type Anchor, QuickActionMenu } from './QuickActionMenu';
import { isWide, quickAction, shownQuickActions } from './quickActionLayout';
import type { TooltipProps } from './Tooltip';
import { useTooltip } from './useTooltip';

export type QuickAction = QuickActionButtonProps & { key: string };

export interface QuickActionGroupProps {
  content: (QuickAction | null | undefined | false)[];
  breakStyle?: boolean;
  tooltip?: TooltipProps;
}

function useLayout({ content, breakStyle }: QuickActionGroupProps) {
  const { spacing } = useKvadra().theme;
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  const wide = isWide(breakStyle, useFontScale());
  const actions = content.filter((action) => !!action);
  const count = actions.length;
  const shown = shownQuickActions({ count, windowWidth, windowHeight, gap: spacing.S, wide });
  return {
    wide,
    shown: actions.slice(0, shown),
    hidden: actions.slice(shown),
    row: wide
      ? ({ justifyContent: 'center' } as const)
      : ({ flexDirection: 'row', justifyContent: 'center' } as const),
    box: { margin: spacing.S },
  };
}

export function QuickActionGroup(props: QuickActionGroupProps) {
  const { wide, shown, hidden, row, box } = useLayout(props);
  const { trigger, bubble } = useTooltip(props.tooltip);
  const moreButton = useRef<ViewElement>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  if (!shown.length && !hidden.length) return null;

  const openMenu = () =>
    moreButton.current?.measure((_x, _y, width, _height, pageX, pageY) =>
      setAnchor({ right: pageX + width, bottom: pageY + quickAction.circle }),
    );
  return (
    <View {...trigger} style={row}>
      {shown.map(({ key, ...action }) => (
        <View key={`quick_action_${key}`} style={box}>
          <QuickActionButton breakStyle={wide} {...action} />
        </View>
      ))}
      {hidden.length > 0 && (
        <View ref={moreButton} style={box}>
          <QuickActionButton icon="OverflowMenuHorizontalIcon" label="More" onPress={openMenu} />
        </View>
      )}
      <QuickActionMenu actions={hidden} anchor={anchor} onClose={() => setAnchor(undefined)} />
      {bubble}
    </View>
  );
}

export function LoadingQuickActionGroup(props: QuickActionGroupProps & { disableAnimation?: boolean }) {
  const { shown, hidden, row, box } = useLayout(props);
  const keys = [...shown.map(({ key }) => `quick_action_${key}`), ...(hidden.length ? ['more'] : [])];
  if (!keys.length) return null;
  return (
    <View style={row}>
      {keys.map((key) => (
        <View key={key} style={box}>
          <LoadingQuickActionButton disableAnimation={props.disableAnimation} />
        </View>
      ))}
    </View>
  );
}
