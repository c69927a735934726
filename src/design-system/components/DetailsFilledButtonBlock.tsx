import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import type { ButtonProps } from './Button';
import { DetailsSupportText, LoadingDetailsSupportText } from './DetailsSupportText';
import { DetailsText, LoadingDetailsText } from './DetailsText';
import { FilledButtonBlock, LoadingFilledButtonBlock } from './FilledButtonBlock';
import { GhostButtonBlock, LoadingGhostButtonBlock } from './GhostButtonBlock';

export interface DetailsButtonBlockProps {
  detailsText?: string;
  supportText?: string;
  buttonTitle?: string;
  buttonType?: ButtonProps['type'];
  onPress?: () => void;
  onLongPress?: () => void;
  buttonDisabled?: boolean;
}

const drawn = {
  details: DetailsText,
  detailsSupport: DetailsSupportText,
  filled: FilledButtonBlock,
  ghost: GhostButtonBlock,
};
const loading: typeof drawn = {
  details: LoadingDetailsText,
  detailsSupport: LoadingDetailsSupportText,
  filled: LoadingFilledButtonBlock,
  ghost: LoadingGhostButtonBlock,
};

function Block({ parts, ...props }: DetailsButtonBlockProps & { parts: typeof drawn }) {
  const { detailsText, supportText, buttonTitle, buttonType, onPress, onLongPress, buttonDisabled } = props;
  const { spacing } = useKvadra().theme;
  const Buttons = buttonType === 'tertiary' ? parts.ghost : parts.filled;
  const button =
    buttonType === 'secondary'
      ? {
          secondaryTitle: buttonTitle,
          secondaryOnPress: onPress,
          secondaryOnLongPress: onLongPress,
          secondaryDisabled: buttonDisabled,
        }
      : {
          primaryTitle: buttonTitle,
          primaryOnPress: onPress,
          primaryOnLongPress: onLongPress,
          primaryDisabled: buttonDisabled,
        };
  return (
    <View
      style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: spacing.S }}
    >
      {supportText ? (
        <parts.detailsSupport details={detailsText} support={supportText} />
      ) : (
        <parts.details details={detailsText} />
      )}
      <View style={{ flexShrink: 1 }}>
        <Buttons variant="right" {...button} />
      </View>
    </View>
  );
}

export const DetailsFilledButtonBlock = (props: DetailsButtonBlockProps) => (
  <Block {...props} parts={drawn} />
);

export const LoadingDetailsFilledButtonBlock = (props: DetailsButtonBlockProps) => (
  <Block {...props} buttonType="primary" parts={loading} />
);
