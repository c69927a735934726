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

/** The look that the address asks for by its number; a window shows one. */
export const lookInAddress = (): Look | undefined =>
  looks[Number(new URLSearchParams(window.location.search).get('look') ?? Number.NaN)];

function List({ examples }: { examples: Example[] }) {
  const { colors, spacing } = useKvadra().theme;
  return (
    <ScrollView
      style={{ backgroundColor: colors['bg-neutral-primary'] }}
      contentContainerStyle={{ paddingVertical: spacing.M, gap: spacing.L }}
    >
      {examples.map(({ name, draw: Draw, spansWindow }) => (
        <View key={name} style={{ gap: spacing.S }}>
          <View style={{ paddingHorizontal: spacing.M }}>
            <Text size="2XS" color="text-neutral-tertiary" scale={1}>
              {name}
            </Text>
          </View>
          <View style={{ paddingHorizontal: spansWindow ? 0 : spacing.M }}>
            <Draw />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/** The examples in one look, over the whole window. */
export const Examples = ({ examples, look }: { examples: Example[]; look: Look }) => (
  <SafeAreaProvider>
    <KvadraProvider defaultColorMode={look.mode}>
      <FontScaleContext value={look.fontScale}>
        <List examples={examples} />
      </FontScaleContext>
    </KvadraProvider>
  </SafeAreaProvider>
);
