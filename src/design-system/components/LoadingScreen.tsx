import { ActivityIndicator } from 'react-native';
import { getString } from '@/core/texts/getString';
import { View } from '../elements/View';
import type { KvadraTheme } from '../theme/KvadraProvider';

/** Takes the theme as a property, since the root shows it before there is a provider. */
export function LoadingScreen({ theme }: { theme?: KvadraTheme }) {
  const backgroundColor = theme?.colors['bg-neutral-primary'];
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor }}>
      <ActivityIndicator
        size="large"
        color={theme?.colors['fg-neutral-primary']}
        accessibilityLabel={getString('generic_loading')}
      />
    </View>
  );
}
