import { useState } from 'react';
import { Accordion, LoadingAccordion } from '@/design-system/components/Accordion';
import { ActivityIndicator } from '@/design-system/components/ActivityIndicator';
import { ErrorItem, LoadingErrorItem } from '@/design-system/components/ErrorItem';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { Example } from '../types';

const failure = {
  title: 'Vi får ikke hentet fakturaene dine',
  description: 'Sjekk at du er på nett, og prøv igjen om litt.',
  info: 'Feilkode 503',
};

export const examples: Example[] = [
  {
    name: 'Accordion',
    draw: () => {
      const [collapsed, setCollapsed] = useState(true);
      return (
        <Accordion title="Vis detaljer" collapsed={collapsed} onPress={() => setCollapsed(!collapsed)} />
      );
    },
  },
  { name: 'Accordion, loading', draw: () => <LoadingAccordion /> },
  {
    name: 'Activity indicator',
    draw: () => (
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <ActivityIndicator size="small" />
        <ActivityIndicator size="large" />
      </View>
    ),
  },
  {
    name: 'LoadingScreen',
    draw: () => (
      <View style={{ height: 160 }}>
        <LoadingScreen theme={useKvadra().theme} />
      </View>
    ),
    spansWindow: true,
  },
  { name: 'Error', draw: () => <ErrorItem {...failure} /> },
  { name: 'Error, loading', draw: () => <LoadingErrorItem {...failure} /> },
];
