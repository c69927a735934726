import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { BesideFirstLine } from './BesideFirstLine';
import { DetailsSupportText, LoadingDetailsSupportText } from './DetailsSupportText';
import { DetailsText, LoadingDetailsText } from './DetailsText';
import { SkeletonLoading } from './SkeletonLoading';
import { insets, statusIcons } from './statusIcons';

const { attention: _, ...icons } = statusIcons;

export interface DetailsProps {
  details: string;
  support?: string;
  state?: keyof typeof icons;
  hideIcon?: boolean;
  /** The illustrated row above, whose text it lines up with. */
  alignment?: keyof typeof insets;
}

function DetailsIcon({ state }: { state: keyof typeof icons }) {
  const { colors } = useKvadra().theme;
  const icon = icons[state];
  return icon && <UIIcon name={icon.name} size="S" fill={colors[icon.fill]} />;
}

export function Details({ details, support, state, hideIcon, alignment = 'none' }: DetailsProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row', marginLeft: insets[alignment] }}>
      {state && !hideIcon && (
        <BesideFirstLine style={{ marginRight: spacing.XS }}>
          <DetailsIcon state={state} />
        </BesideFirstLine>
      )}
      {support ? (
        <DetailsSupportText details={details} support={support} />
      ) : (
        <DetailsText details={details} />
      )}
    </View>
  );
}

export function LoadingDetails({ support, state, hideIcon, alignment = 'none' }: DetailsProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row', marginLeft: insets[alignment] }}>
      {state && !hideIcon && (
        <View style={{ marginRight: spacing.XS, marginTop: 3 }}>
          <SkeletonLoading type="circle" width={16} height={16} />
        </View>
      )}
      {support ? <LoadingDetailsSupportText /> : <LoadingDetailsText />}
    </View>
  );
}
