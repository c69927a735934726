import { useState } from 'react';
import { type Snack, SnackService } from '@/core/snacks/SnackService';
import { useObservable } from '@/core/useObservable';
import { Button } from '@/design-system/components/Button';
import { Snackbar } from '@/design-system/components/Snackbar';
import { SnackbarOverlay } from '@/design-system/components/SnackbarOverlay';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const nothing = () => {};
const snacks: Record<string, Omit<Snack, 'id'>> = {
  plain: { message: 'Bestillingen er sendt' },
  dismissable: { message: 'Du er frakoblet. Noe innhold kan være utdatert.', onDismiss: nothing },
  'short action': { message: 'SIM-kortet er sperret', action: { title: 'Angre', onPress: nothing } },
  'action of 8 characters, dismissable': {
    message: 'Kunne ikke hente fakturaene dine akkurat nå',
    action: { title: 'Prøv nå!', onPress: nothing },
    onDismiss: nothing,
  },
  'long action, several texts': {
    message: ['Endringene ble ikke lagret.', 'Sjekk forbindelsen din og prøv en gang til.'],
    action: { title: 'Kontakt kundeservice', onPress: nothing },
    onDismiss: nothing,
  },
};

function Overlay() {
  const [service] = useState(() => {
    const made = new SnackService();
    made.showStickySnack('Den eldste meldingen', undefined, true);
    made.showStickySnack('Den nyeste meldingen', undefined, true);
    return made;
  });
  return (
    <View style={{ height: 220, overflow: 'hidden' }}>
      <Button
        size="S"
        type="secondary"
        label="Vis en til"
        onPress={() => service.showSnack('Borte om fem sekunder')}
      />
      <SnackbarOverlay snacks={useObservable(service.snacks$)} tabBarHeight={0} />
    </View>
  );
}

export const examples: Example[] = [
  ...Object.entries(snacks).map(([name, snack]) => ({ name, draw: () => <Snackbar id={name} {...snack} /> })),
  { name: 'SnackbarOverlay', draw: Overlay },
];
