import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { AnimatedLinkWrapper, type LinkProps, LinkText, LoadingLinkWrapper } from './AnimatedLinkWrapper';
import { LoadingText } from './Text';

const useUnderline = (disabled?: boolean) => ({
  flexShrink: 1,
  borderBottomWidth: 1,
  borderBottomColor:
    useKvadra().theme.colors[
      disabled ? 'text-interactive-tertiary_disabled' : 'text-interactive-primary_hover'
    ],
});

/** An underlined link to further reading. */
export function LinkListItem({ text, ...link }: LinkProps) {
  const underline = useUnderline(link.disabled);
  return (
    <AnimatedLinkWrapper {...link}>
      {(isActive) => (
        <View style={underline}>
          <LinkText text={text} size={link.size} disabled={link.disabled} isActive={isActive} />
        </View>
      )}
    </AnimatedLinkWrapper>
  );
}

export function LoadingLinkListItem(props: LinkProps) {
  const underline = useUnderline(props.disabled);
  return (
    <LoadingLinkWrapper {...props}>
      <View style={underline}>
        <LoadingText size={props.size} />
      </View>
    </LoadingLinkWrapper>
  );
}
