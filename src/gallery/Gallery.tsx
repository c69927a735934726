import { useEffect, useState } from 'react';
import { TextInput } from 'react-native';
import { Text } from '@/design-system/components/Text';
import { Pressable } from '@/design-system/elements/Pressable';
import { ScrollView } from '@/design-system/elements/ScrollView';
import { View } from '@/design-system/elements/View';
import { KvadraProvider, useKvadra } from '@/design-system/theme/KvadraProvider';
import { Examples, type Look, lookInAddress, looks } from './Examples';
import { blocks } from './entries/index-blocks';
import { controls } from './entries/index-controls';
import { icons } from './entries/index-icons';
import { media } from './entries/index-media';
import { overlays } from './entries/index-overlays';
import { text } from './entries/index-text';
import type { EntryTable, Example } from './types';

const entries: EntryTable = { ...text, ...media, ...blocks, ...controls, ...overlays, ...icons };
const names = Object.keys(entries);

const componentInAddress = () => new URLSearchParams(window.location.search).get('c') ?? names[0] ?? '';
const addressOf = (name: string) => `/gallery?c=${encodeURIComponent(name)}`;

function Entry({ name, look }: { name: string; look: Look }) {
  const [examples, setExamples] = useState<Example[]>();
  const [error, setError] = useState<string>();
  useEffect(() => {
    entries[name]?.().then(
      (entry) => setExamples(entry.examples),
      (reason) => setError(String(reason)),
    );
  }, [name]);
  if (error) return <Text color="text-critical-primary">{error}</Text>;
  return examples ? <Examples examples={examples} look={look} /> : null;
}

function Menu({ chosen, onChoose }: { chosen: string; onChoose: (name: string) => void }) {
  const { colors, spacing, radii, fonts } = useKvadra().theme;
  const [search, setSearch] = useState('');
  const found = names.filter((name) => name.toLowerCase().includes(search.trim().toLowerCase()));
  return (
    <ScrollView
      style={{ flexGrow: 0, width: 220 }}
      contentContainerStyle={{ padding: spacing.M, gap: spacing.S }}
    >
      <TextInput
        aria-label="Search"
        placeholder="Search"
        value={search}
        onChangeText={setSearch}
        onSubmitEditing={() => found[0] && onChoose(found[0])}
        style={[
          fonts.regular,
          { padding: spacing.S, borderWidth: 1, borderRadius: radii.S, marginBottom: spacing.S },
          { borderColor: colors['border-neutral-primary'], color: colors['text-neutral-primary'] },
        ]}
      />
      {found.map((name) => (
        <Pressable key={name} role="link" feedback="fade" onPress={() => onChoose(name)}>
          <Text size="XS" weight={name === chosen ? 'Bold' : 'Normal'}>
            {name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/** A window of its own for each look: sheets, dialogs and whatever spans the screen show as on a phone. */
const Looks = ({ name }: { name: string }) => (
  <ScrollView horizontal contentContainerStyle={{ flexGrow: 1 }}>
    {looks.map(({ mode, fontScale }, index) => (
      <iframe
        key={`${mode}${fontScale}`}
        title={`${name}, ${mode}, text at ${fontScale * 100} %`}
        src={`${addressOf(name)}&look=${index}`}
        style={{ flex: 1, minWidth: 360, maxWidth: 480, border: 0 }}
      />
    ))}
  </ScrollView>
);

function Everything() {
  const [name, setName] = useState(componentInAddress);
  useEffect(() => {
    const follow = () => setName(componentInAddress());
    window.addEventListener('popstate', follow);
    return () => window.removeEventListener('popstate', follow);
  }, []);
  const choose = (chosen: string) => {
    window.history.pushState(null, '', addressOf(chosen));
    setName(chosen);
  };
  return (
    <KvadraProvider defaultColorMode="light">
      <View style={{ flex: 1, flexDirection: 'row' }}>
        <Menu chosen={name} onChoose={choose} />
        <View style={{ flex: 1 }}>
          <Looks key={name} name={name} />
        </View>
      </View>
    </KvadraProvider>
  );
}

/** Every component in its states, in light and dark, at normal and large text. */
export function Gallery() {
  const look = lookInAddress();
  return look ? <Entry name={componentInAddress()} look={look} /> : <Everything />;
}
