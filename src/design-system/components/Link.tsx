import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { AnimatedLinkWrapper, type LinkProps, LinkText, LoadingLinkWrapper } from './AnimatedLinkWrapper';
import { LoadingText } from './Text';

export type { LinkProps };

export function Link({ text, size = 'M', ...link }: LinkProps) {
  const { spacing } = useKvadra().theme;
  return (
    <AnimatedLinkWrapper {...link} style={{ padding: spacing.XS }}>
      {(isActive) => (
        <View style={{ flexShrink: 1 }}>
          <LinkText text={text} size={size} disabled={link.disabled} isActive={isActive} />
        </View>
      )}
    </AnimatedLinkWrapper>
  );
}

export function LoadingLink({ size = 'M', icon, iconPlacement }: LinkProps) {
  const { spacing } = useKvadra().theme;
  return (
    <LoadingLinkWrapper icon={icon} iconPlacement={iconPlacement} style={{ padding: spacing.XS }}>
      <LoadingText size={size} />
    </LoadingLinkWrapper>
  );
}
