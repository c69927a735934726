import { DismissableButtonRow } from '@/design-system/components/DismissableButtonRow';
import { TitleDescriptionText } from '@/design-system/components/TitleDescriptionText';
import { WarningBanner, type WarningBannerProps } from '@/design-system/components/WarningBanner';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const banners: WarningBannerProps[] = [
  { state: 'critical', description: 'Du har ingen nettforbindelse' },
  {
    state: 'warning',
    title: 'Fakturaen er forfalt',
    description: 'Betal i dag for å unngå at abonnementet blir sperret.',
    action: { variant: 'callToAction', onPress: () => {} },
  },
  {
    state: 'info',
    title: 'Planlagt vedlikehold',
    description: 'Noen tjenester kan være utilgjengelige i natt.',
    action: { variant: 'dismiss', onPress: () => {} },
  },
  {
    state: 'success',
    description: 'Betalingen er mottatt',
    action: { variant: 'dismiss', onPress: () => {} },
  },
  {
    state: 'attention',
    description: 'Bekreft e-postadressen din',
    action: { variant: 'callToAction', onPress: () => {} },
  },
  { state: 'info', description: 'Uten ikon', hideStatusIcon: true },
];

const text = (
  <TitleDescriptionText
    title="Få mer ut av abonnementet"
    description="Se hvilke tjenester som allerede er inkludert, og ta dem i bruk."
  />
);

export const examples: Example[] = [
  ...banners.map((banner) => ({
    name: `${banner.state} ${banner.action?.variant ?? ''}`,
    draw: () => <WarningBanner {...banner} />,
    spansWindow: true,
  })),
  {
    name: 'DismissableButtonRow',
    draw: () => <DismissableButtonRow onPressDismiss={() => {}}>{text}</DismissableButtonRow>,
  },
  {
    name: 'DismissableButtonRow over the corner',
    draw: () => (
      <DismissableButtonRow positionAboslute neutralState={false} onPressDismiss={() => {}}>
        <View style={{ height: 96, borderRadius: 8, backgroundColor: '#00c8ff' }} />
      </DismissableButtonRow>
    ),
  },
];
