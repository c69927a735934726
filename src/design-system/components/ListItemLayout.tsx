import type { ReactElement } from 'react';
import { type Elements, View } from '../elements/View';
import { UIIcon, type UIIconName, type UIIconSize } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { Color } from '../theme/tokens';
import { BesideFirstLine } from './BesideFirstLine';
import { SkeletonLoading } from './SkeletonLoading';
import { labelBesideValue } from './textLayout';

/** What every list row takes besides its texts. */
export interface ListItemOptions {
  icon?: UIIconName;
  iconFill?: Color;
  size?: UIIconSize;
  /** Centres the icon on the whole row instead of its first line. */
  centerIcon?: boolean;
  /** Draws a line under the row. */
  divider?: boolean;
}

interface ListItemLayoutProps extends ListItemOptions {
  leftTextLayout: ReactElement;
  rightLayout?: ReactElement;
}

function Row({ divider, children }: { divider?: boolean; children: Elements }) {
  const { colors, spacing } = useKvadra().theme;
  const line = { borderBottomWidth: 1, borderBottomColor: colors['border-neutral-primary'] };
  return (
    <View style={[{ flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.S }, divider && line]}>
      {children}
    </View>
  );
}

const RightBox = ({ children }: { children?: ReactElement }) =>
  children ? <View style={{ alignSelf: 'center', maxWidth: '100%' }}>{children}</View> : null;

export function ListItemLayout(props: ListItemLayoutProps) {
  const { icon, iconFill, size = 'M', centerIcon, divider, leftTextLayout, rightLayout } = props;
  const { spacing } = useKvadra().theme;
  return (
    <Row divider={divider}>
      <View style={[labelBesideValue, { flexDirection: 'row' }]}>
        {icon && (
          <BesideFirstLine style={[{ paddingRight: spacing.S }, centerIcon && { alignSelf: 'center' }]}>
            <UIIcon name={icon} size={size} fill={iconFill} />
          </BesideFirstLine>
        )}
        {leftTextLayout}
      </View>
      <RightBox>{rightLayout}</RightBox>
    </Row>
  );
}

export function LoadingListItemLayout(props: ListItemLayoutProps) {
  const { icon, centerIcon, divider, leftTextLayout, rightLayout } = props;
  const { spacing } = useKvadra().theme;
  return (
    <Row divider={divider}>
      <View style={[labelBesideValue, { flexDirection: 'row' }]}>
        {icon && (
          <View style={{ alignSelf: centerIcon ? 'center' : 'flex-start', paddingRight: spacing.S }}>
            <SkeletonLoading type="circle" size="2XS" />
          </View>
        )}
        {leftTextLayout}
      </View>
      <RightBox>{rightLayout}</RightBox>
    </Row>
  );
}
