import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import { type ImageOrIcon, renderImageOrIcon } from './renderImageOrIcon';
import { Text } from './Text';

export interface ProgressIndicatorProps extends ProgressBarProps {
  supportingText?: string;
  trailingIcon?: ImageOrIcon;
}

export function ProgressIndicator({ supportingText, trailingIcon, ...bar }: ProgressIndicatorProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row', gap: spacing.S }}>
      <View style={{ flex: 1, alignSelf: 'center', gap: spacing.XS }}>
        <ProgressBar {...bar} />
        {supportingText ? (
          <Text
            size="XS"
            weight="Light"
            color="text-neutral-secondary"
            textProps={{ numberOfLines: 1, ellipsizeMode: 'tail' }}
          >
            {supportingText}
          </Text>
        ) : null}
      </View>
      {renderImageOrIcon(spacing, trailingIcon)}
    </View>
  );
}
