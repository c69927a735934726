import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { InfoText } from './InfoText';
import { ListStrongTextLeftRight, LoadingListStrongTextLeftRight } from './ListStrongTextLeftRight';
import type { ListTextLeftRightProps } from './ListTextLeftRight';

export interface ListStrongTextLeftRightInfoProps extends ListTextLeftRightProps {
  info?: string;
}

export function ListStrongTextLeftRightInfo(props: ListStrongTextLeftRightInfoProps) {
  const { info, divider, ...row } = props;
  const { colors, spacing } = useKvadra().theme;
  const line = {
    paddingBottom: spacing.M,
    marginBottom: spacing.M,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-neutral-primary'],
  };
  return (
    <View style={divider && line}>
      <ListStrongTextLeftRight {...row} />
      {info ? (
        <View style={{ width: '50%' }}>
          <InfoText info={info} />
        </View>
      ) : null}
    </View>
  );
}

export const LoadingListStrongTextLeftRightInfo = (props: ListStrongTextLeftRightInfoProps) => (
  <LoadingListStrongTextLeftRight {...props} />
);
