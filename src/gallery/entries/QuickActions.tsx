import { HeaderButton } from '@/design-system/components/HeaderButton';
import {
  LoadingQuickActionGroup,
  type QuickAction,
  QuickActionGroup,
} from '@/design-system/components/QuickActionGroup';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const press = () => undefined;
const actions: QuickAction[] = [
  { key: 'data', label: 'Kjøp mer data', icon: 'DataPackageIcon', onPress: press },
  { key: 'sim', label: 'SIM-kort', icon: 'SimIcon', onPress: press },
  { key: 'subscription', label: 'Bytt abonnement', icon: 'SubscriptionIcon', onPress: press },
  { key: 'invoice', label: 'Fakturaer', icon: 'InvoiceIcon', disabled: true, onPress: press },
  { key: 'help', label: 'Kundeservice og hjelp', icon: 'HelpIcon', onPress: press },
  { key: 'settings', label: 'Innstillinger', icon: 'SettingsIcon', onPress: press },
];
const group = (content: QuickAction[], breakStyle?: boolean) => (
  <View style={{ gap: 16 }}>
    <QuickActionGroup content={content} breakStyle={breakStyle} />
    <LoadingQuickActionGroup content={content} breakStyle={breakStyle} />
  </View>
);

export const examples: Example[] = [
  { name: 'four', draw: () => group(actions.slice(0, 4)) },
  { name: 'more', draw: () => group(actions) },
  { name: 'wide', draw: () => group(actions.slice(0, 2), true) },
  {
    name: 'HeaderButton',
    draw: () => (
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 8 }}>
        <HeaderButton type="tertiary" size="S" label="Lukk" onPress={press} />
        <HeaderButton
          type="secondary"
          size="S"
          icon="SettingsIcon"
          accessibilityLabel="Innstillinger"
          onPress={press}
        />
      </View>
    ),
  },
];
