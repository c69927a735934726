import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import type { Spacing } from '../theme/tokens';
import type { TooltipProps } from './Tooltip';
import { useTooltip } from './useTooltip';

export interface ContentSeparatorWithTooltipProps {
  size?: Spacing;
  /** Points at the gap. */
  tooltip?: TooltipProps;
}

export function ContentSeparatorWithTooltip({ size = 'M', tooltip }: ContentSeparatorWithTooltipProps) {
  const side = useKvadra().theme.spacing[size];
  const { trigger, bubble } = useTooltip(tooltip);
  return (
    <>
      <View {...trigger} style={{ width: side, height: side, alignSelf: 'center' }} />
      {bubble}
    </>
  );
}
