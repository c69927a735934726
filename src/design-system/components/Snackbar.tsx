import type { Snack } from '@/core/snacks/SnackService';
import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { Button } from './Button';
import { Text } from './Text';

/** Longer labels stand below the message. */
const longestLabelInRow = 8;

export function Snackbar({ message, action, onDismiss }: Snack) {
  const { colors, radii, spacing } = useKvadra().theme;
  const hasButtons = Boolean(action || onDismiss);
  const isBelow = (action?.title.length ?? 0) > longestLabelInRow;
  const buttons = hasButtons && (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' }}>
      {action && (
        <View style={{ marginLeft: spacing.XS, flexShrink: 1 }}>
          <Button type="tertiary" size="XS" inverted label={action.title} onPress={action.onPress} />
        </View>
      )}
      {onDismiss && (
        <Pressable
          feedback="fade"
          aria-label={getString('generic_close')}
          onPress={() => onDismiss()}
          style={{ padding: spacing.S, marginLeft: spacing.S, marginRight: spacing.XS }}
        >
          <UIIcon name="CloseIcon" size="S" fill={colors['text-interactive-primary_inverted']} />
        </Pressable>
      )}
    </View>
  );
  return (
    <View
      style={{
        width: '100%',
        paddingVertical: spacing.S,
        paddingLeft: spacing.M,
        paddingRight: spacing.S,
        borderRadius: radii.XS,
        backgroundColor: colors['bg-accent-primary_standout'],
      }}
    >
      <View style={{ flexDirection: 'row' }}>
        <View
          style={{
            flex: 1,
            justifyContent: 'center',
            paddingVertical: spacing.XS,
            marginRight: hasButtons && !isBelow ? 0 : spacing.S,
          }}
        >
          {withKeys([message].flat()).map(({ key, item }) => (
            <Text key={key} size="XS" color="text-neutral-primary_inverted">
              {item}
            </Text>
          ))}
        </View>
        {!isBelow && buttons}
      </View>
      {isBelow && <View style={{ marginTop: spacing.S }}>{buttons}</View>}
    </View>
  );
}
