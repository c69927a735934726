import { useRef } from 'react';
import { View, type ViewElement } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { useFontScale } from '../theme/system';
import { LoadingText, Text } from './Text';
import { Tooltip, type TooltipProps, useMeasureTooltipTriggerPosition } from './Tooltip';
import { lines } from './textLayout';

export interface OverlineDisplayDetailsTextProps {
  /** One large figure, such as an amount. */
  displayText?: string;
  overline?: string;
  details?: string;
  tooltip?: TooltipProps;
  disableAnimation?: boolean;
}

const stack = { alignItems: 'center', justifyContent: 'flex-start' } as const;

export function OverlineDisplayDetailsText(props: OverlineDisplayDetailsTextProps) {
  const { displayText, overline, details, tooltip } = props;
  const { spacing } = useKvadra().theme;
  const fontScale = useFontScale();
  const trigger = useRef<ViewElement>(null);
  const { triggerPosition, measure } = useMeasureTooltipTriggerPosition(tooltip, trigger);
  const upTo = (limit: number) => (fontScale >= limit ? limit : undefined);
  return (
    <View ref={trigger} style={stack} onLayout={tooltip && measure}>
      {overline ? (
        <Text {...lines.description} scale={upTo(5)}>
          {overline}
        </Text>
      ) : null}
      <View style={{ width: '100%', marginTop: spacing.S }}>
        <Text {...lines.figure} alignment="center" scale={upTo(1.5)}>
          {displayText}
        </Text>
      </View>
      {details ? (
        <Text {...lines.figureDetails} alignment="center" scale={upTo(5)}>
          {details}
        </Text>
      ) : null}
      {tooltip && triggerPosition ? (
        // The tooltip is drawn inside its trigger, so the trigger's place is 0, 0.
        <Tooltip {...tooltip} triggerPosition={{ ...triggerPosition, x: 0, y: 0 }} />
      ) : null}
    </View>
  );
}

export function LoadingOverlineDisplayDetailsText(props: OverlineDisplayDetailsTextProps) {
  const { overline, details, disableAnimation } = props;
  const { spacing } = useKvadra().theme;
  return (
    <View style={stack}>
      {overline ? <LoadingText {...lines.description} disableAnimation={disableAnimation} /> : null}
      <View style={{ marginVertical: spacing.XS }}>
        <LoadingText {...lines.figure} widthSize="XL" disableAnimation={disableAnimation} />
      </View>
      {details ? (
        <LoadingText {...lines.figureDetails} alignment="center" disableAnimation={disableAnimation} />
      ) : null}
    </View>
  );
}
