import type { DevicesCarouselResult, FixedDevicesResult, SegmentKey } from '../types';

/** Each service writes the number of a TV subscription with endings of its own. */
const isSameNumber = (a: string, b = '') => Number.parseInt(a, 10) === Number.parseInt(b, 10);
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
  const belongs = segment === 'tv' ? isSameNumber : isSame;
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
