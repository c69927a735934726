import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { type ColorToken, colors } from '@/design-system/theme/tokens';
import type { Example } from '../types';

function Swatches({ group }: { group: string }) {
  const { theme } = useKvadra();
  const tokens = (Object.keys(colors.light) as ColorToken[]).filter((token) => token.startsWith(group));
  return (
    <View style={{ gap: theme.spacing.XS }}>
      {tokens.map((token) => (
        <View key={token} style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacing.S }}>
          <View
            style={{
              width: theme.spacing.XL,
              height: theme.spacing.L,
              borderRadius: theme.radii.XS,
              borderWidth: 1,
              borderColor: theme.colors['border-neutral-primary'],
              backgroundColor: theme.colors[token],
            }}
          />
          <Text size="2XS">{token}</Text>
        </View>
      ))}
    </View>
  );
}

export const examples: Example[] = ['text-', 'bg-', 'border-', 'fg-'].map((group) => ({
  name: group,
  draw: () => <Swatches group={group} />,
}));
