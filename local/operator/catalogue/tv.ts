import type {
  TuvraDefaultSetup,
  TuvraMetadata,
  TuvraProductCatalog,
} from '@/api-client/services/tv-content/types';
import { both, local } from '../people/build/text';

interface PricePlan {
  /** Points to spend, in packages of ten. */
  points: number;
  channels: string[];
  /** Streaming services that cost nothing more. */
  included: string[];
}

const channels = [
  'Fjell 1',
  'Fjell 2',
  'Nordlys',
  'Kysten',
  'Sportsplass',
  'Barnas',
  'Filmkveld',
  'Nyhetsdøgnet',
];

/** Made-up services: provider, plan and what it offers. */
const streaming: [providerId: string, name: string, feature: string][] = [
  [
    'fjellflix',
    'Fjellflix Standard',
    both('Filmer og serier på to skjermer', 'Films and series on two screens'),
  ],
  ['sportsplay', 'Sportsplay Total', both('All fotball og håndball', 'All football and handball')],
  ['lyttebok', 'Lyttebok Ubegrenset', both('Lydbøker så mange du vil', 'As many audio books as you like')],
];

const pricePlans: Record<string, PricePlan> = {
  112: { points: 40, channels: channels.slice(0, 6), included: ['lyttebok'] },
  113: { points: 60, channels, included: [] },
};

const logo = (name: string) => ({
  logoSrc: local(`/images/logos/${name.replace(/[^a-z0-9]/gi, '').toLowerCase()}.png`),
});
export const productOf = (providerId: string) => `${providerId}-1`;

export function findPricePlan(id: string | number) {
  const plan = pricePlans[id];
  return (
    plan && {
      catalog: {
        productCatalog: {
          includedPointCount: plan.points,
          pointsInPointPackage: 10,
          providers: streaming.map(([providerId]) => ({
            providerId,
            plans: [{ planId: `${providerId}-plan`, products: [{ productId: productOf(providerId) }] }],
          })),
        },
      } satisfies TuvraProductCatalog,
      metadata: {
        mandatoryTvChannels: Object.fromEntries(
          plan.channels.map((productName, index) => [
            `channel${index + 1}`,
            { productId: `ch-${index + 1}`, productName, images: logo(productName) },
          ]),
        ),
        providers: Object.fromEntries(
          streaming.map(([providerId, planName, title]) => [
            providerId,
            {
              images: logo(providerId),
              plans: [{ planId: `${providerId}-plan`, planName, features: [{ title }] }],
            },
          ]),
        ),
      } satisfies TuvraMetadata,
      defaultSetup: { defaultSetup: plan.included.map(productOf) } satisfies TuvraDefaultSetup,
    }
  );
}
