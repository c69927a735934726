import { View } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { BesideFirstLine } from './BesideFirstLine';
import { SkeletonLoading } from './SkeletonLoading';
import { Text, type TextLook } from './Text';

export interface HighlightProps {
  text: string;
  icon?: UIIconName;
}

const line: TextLook = { size: 'XS' };

/** A tinted note, such as a campaign. */
export function Highlight({ text, icon }: HighlightProps) {
  const { colors, radii, spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row' }}>
      <View
        style={[
          { flexDirection: 'row', flexShrink: 1, gap: spacing.S },
          { paddingVertical: spacing.XS, paddingHorizontal: spacing.S },
          { borderRadius: radii.XS, borderCurve: 'continuous' },
          { backgroundColor: colors['bg-neutral-quaternary'] },
        ]}
      >
        {icon && (
          <BesideFirstLine line={line}>
            <UIIcon name={icon} size="S" />
          </BesideFirstLine>
        )}
        <View style={{ flexShrink: 1 }}>
          <Text {...line}>{text}</Text>
        </View>
      </View>
    </View>
  );
}

export const LoadingHighlight = (_: Partial<HighlightProps>) => (
  <View style={{ flexDirection: 'row' }}>
    <SkeletonLoading type="rectangle" size="L" height={25} />
  </View>
);
