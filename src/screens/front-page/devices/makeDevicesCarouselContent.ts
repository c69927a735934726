import type { DevicesCarouselResult, FixedDevicesResult, SegmentKey } from '../types';

/** The services add different suffixes to the id of a TV subscription: only its leading digits count. */
const isSameTvSubscription = (a: string, b = '') => Number.parseInt(a, 10) === Number.parseInt(b, 10);
const isSame = (a: string, b?: string) => a === b;

/** The devices that belong to the chosen segment. */
export function makeDevicesCarouselContent(
  segment: SegmentKey | undefined,
  subscriptionInView: string | undefined,
  mobile: DevicesCarouselResult,
  fixed: FixedDevicesResult,
): DevicesCarouselResult {
  if (segment === 'mobile' || segment === 'family') return mobile;
  if (segment !== 'tv' && segment !== 'internet') return { isLoading: false };
  const belongs = segment === 'tv' ? isSameTvSubscription : isSame;
  return {
    ...fixed,
    content: fixed.content
      ?.filter(
        ({ subscriptionKey }) =>
          subscriptionKey === undefined || belongs(subscriptionKey, subscriptionInView),
      )
      .map(({ content }) => content),
  };
}
