import {
  SubscriptionCarousel,
  type SubscriptionCarouselProps,
} from '@/design-system/components/SubscriptionCarousel';
import type { Example } from '../types';

const quickActions = [
  { key: 'buy', label: 'Kjøp data', icon: 'DataPackageIcon' as const, onPress: () => {} },
  { key: 'usage', label: 'Forbruk', icon: 'PieChartIcon' as const, onPress: () => {} },
];

const content: SubscriptionCarouselProps['content'] = [
  {
    key: 'kari',
    displayItem: {
      overline: 'Data igjen',
      displayText: '3,8 GB',
      details: 'av 5 GB',
      icon: 'PhoneMobileIcon',
    },
    quickActions,
    slot: { title: 'Kari Nordmann', tagline: '412 34 567', onPress: () => {} },
  },
  {
    key: 'ola',
    displayItem: { displayText: '120 kr', icon: 'CoinsIcon' },
    quickActions,
    slot: { title: 'Ola Nordmann', tagline: '987 65 432' },
  },
  { key: 'tablet', displayItem: { overline: 'Data igjen', displayText: '10 GB', icon: 'DevicesIcon' } },
];

const carousel = (name: string, props: Partial<SubscriptionCarouselProps>): Example => ({
  name,
  draw: () => <SubscriptionCarousel content={content} {...props} />,
  spansWindow: true,
});

export const examples: Example[] = [
  carousel('three subscriptions', {}),
  carousel('loading', { isLoading: true }),
  carousel('failed', {
    error: { title: 'Noe gikk galt', description: 'Vi kunne ikke hente abonnementene dine.' },
  }),
  carousel('a single one', { content: content.slice(0, 1) }),
];
