import { View } from '@/design-system/elements/View';
import { FeedbackLayout, type FeedbackLayoutProps } from '@/framework/layouts/FeedbackLayout';
import type { Example } from '../types';

const press = () => {};
const button = (label: string) => ({ label, onPress: press });

const screens: Record<string, FeedbackLayoutProps> = {
  success: {
    status: 'success',
    title: 'Bestillingen er mottatt',
    body: 'Du får en SMS når abonnementet er klart til bruk, som regel innen en time.',
    primaryFooterButton: button('Fortsett'),
  },
  critical: {
    status: 'critical',
    title: 'Noe gikk galt',
    body: 'Vi fikk ikke endret abonnementet. Prøv igjen om litt.',
    disclaimerText: 'Feilkode: 500',
    contentButton: button('Les mer'),
    primaryFooterButton: button('Prøv igjen'),
    tertiaryFooterButton: button('Til forsiden'),
  },
};

export const examples: Example[] = Object.entries(screens).map(([name, props]) => ({
  name,
  draw: () => (
    <View style={{ height: 560 }}>
      <FeedbackLayout {...props} />
    </View>
  ),
  spansWindow: true,
}));
