import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { AnimatedLinkWrapper, type LinkProps, LinkText, LoadingLinkWrapper } from './AnimatedLinkWrapper';
import { LoadingText } from './Text';

export type LinkGroupItemProps = Omit<LinkProps, 'onPressOpacity'>;

function useGroupStyles() {
  const { colors, spacing } = useKvadra().theme;
  return {
    row: {
      paddingBottom: spacing.M,
      marginRight: spacing.S,
      borderBottomWidth: 1,
      borderBottomColor: colors['border-neutral-primary'],
    },
    text: { flexGrow: 1, flexShrink: 1, paddingRight: spacing.XL },
  };
}

/** One of a list of ways on, with a line under it. */
export function LinkGroupItem({ text, ...link }: LinkGroupItemProps) {
  const styles = useGroupStyles();
  return (
    <AnimatedLinkWrapper {...link} onPressOpacity={0.7} style={styles.row}>
      {(isActive) => (
        <View style={styles.text}>
          <LinkText text={text} size={link.size} disabled={link.disabled} isActive={isActive} />
        </View>
      )}
    </AnimatedLinkWrapper>
  );
}

export function LoadingLinkGroupItem(props: LinkGroupItemProps) {
  const styles = useGroupStyles();
  return (
    <LoadingLinkWrapper {...props} style={styles.row}>
      <View style={styles.text}>
        <LoadingText size={props.size} />
      </View>
    </LoadingLinkWrapper>
  );
}
