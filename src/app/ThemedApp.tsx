import { usePreference } from '@/core/preferences/usePreference';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { ReadyApp } from './ReadyApp';

const colorModes = { system: 'auto', on: 'dark', off: 'light' } as const;

export function ThemedApp() {
  const [darkMode] = usePreference('darkMode');
  return (
    <KvadraProvider defaultColorMode={colorModes[darkMode]}>
      <ReadyApp />
    </KvadraProvider>
  );
}
