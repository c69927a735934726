import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '@/design-system/components/Text';
import { ScrollView } from '@/design-system/elements/ScrollView';
import { View } from '@/design-system/elements/View';
import { KvadraProvider, type ThemeMode, useKvadra } from '@/design-system/theme/KvadraProvider';
import { FontScaleContext } from '@/design-system/theme/system.web';
import type { Example } from './types';

export interface Look {
  mode: ThemeMode;
  fontScale: number;
}
export const looks: Look[] = [
  { mode: 'light', fontScale: 1 },
  { mode: 'dark', fontScale: 1 },
  { mode: 'light', fontScale: 1.5 },
  { mode: 'dark', fontScale: 1.5 },
];

function Pane({ examples }: { examples: Example[] }) {
  const { colors, spacing } = useKvadra().theme;
  return (
    <View
      style={{ flex: 1, padding: spacing.M, gap: spacing.L, backgroundColor: colors['bg-neutral-primary'] }}
    >
      {examples.map(({ name, draw: Draw }) => (
        <View key={name} style={{ gap: spacing.S }}>
          <Text size="2XS" color="text-neutral-tertiary" scale={1}>
            {name}
          </Text>
          <View>
            <Draw />
          </View>
        </View>
      ))}
    </View>
  );
}

/** The examples once for each look, side by side. */
export function Examples({ examples, shown = looks }: { examples: Example[]; shown?: Look[] }) {
  return (
    <SafeAreaProvider>
      <ScrollView contentContainerStyle={{ flexDirection: 'row', flexGrow: 1 }}>
        {shown.map(({ mode, fontScale }) => (
          <KvadraProvider key={`${mode}${fontScale}`} defaultColorMode={mode}>
            <FontScaleContext value={fontScale}>
              <Pane examples={examples} />
            </FontScaleContext>
          </KvadraProvider>
        ))}
      </ScrollView>
    </SafeAreaProvider>
  );
}
