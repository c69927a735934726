import { Text } from '../components/Text';
import { View } from '../elements/View';
import { KvadraProvider, useKvadra } from '../theme/KvadraProvider';
import type { UIIconName } from './iconSets';
import * as app from './sets/app';
import * as first from './sets/first';
import * as others from './sets/others';
import { UIIcon } from './UIIcon';

const names = [first, app, others].flatMap((set) => Object.keys(set) as UIIconName[]).sort();

/** Every interface icon at 48, 24 and 16 with its name, light above dark. */
export function ContactSheet() {
  return (
    <View>
      {(['light', 'dark'] as const).map((mode) => (
        <KvadraProvider key={mode} defaultColorMode={mode}>
          <Sheet />
        </KvadraProvider>
      ))}
    </View>
  );
}

function Sheet() {
  const { colors, spacing } = useKvadra().theme;
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        gap: spacing.S,
        padding: spacing.M,
        backgroundColor: colors['bg-neutral-primary'],
      }}
    >
      {names.map((name) => (
        <View key={name} style={{ width: 128 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.S }}>
            <UIIcon name={name} size="2XL" />
            <UIIcon name={name} size="M" />
            <UIIcon name={name} size="S" />
          </View>
          <Text size="XS">{name}</Text>
        </View>
      ))}
    </View>
  );
}
