import { getString, type TextKey } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import type { FixedLocation, FixedSubscriptionRow } from '@/screens/internet-and-tv/model/fixedLocations';
import {
  type FixedAndTvSubscriptionCard,
  makeFixedAndTvSubscriptionCard,
} from '@/screens/internet-and-tv/model/makeFixedAndTvSubscriptionCard';

type Shared = Pick<FixedAndTvSubscriptionCard, 'expanded' | 'onExpand' | 'onPressSubscripiton'>;

const titles: Record<FixedAndTvSubscriptionCard['type'], TextKey> = {
  all: 'ftv_carousel_overview_card_title',
  fixed: 'ftv_carousel_internet_card_title',
  tv: 'ftv_carousel_tv_card_title',
};

const withoutTv = ({ project, ...location }: FixedLocation): FixedLocation => ({
  ...location,
  tv: [],
  project: project?.internet ? { ...project, tv: undefined } : undefined,
});

/** What the customer has at each address. `hasTvSegment` tells that TV is shown elsewhere. */
export const makeFixedAndTvCards = (
  locations: FixedLocation[],
  hasTvSegment: boolean,
  shared: Shared,
): StackItem[] =>
  locations.flatMap((location, index) => {
    const { addressId, fixed, tv, project } = hasTvSegment ? withoutTv(location) : location;
    if (!fixed.length && !tv.length && !project) return [];
    const hasInternet = fixed.length > 0 || !!project?.internet;
    const hasTv = tv.length > 0 || !!project?.tv;
    const type = hasInternet ? (hasTv ? 'all' : 'fixed') : 'tv';
    const rowsOf = (rows: FixedSubscriptionRow[], title: TextKey) =>
      rows.map(({ id, name, msisdn }) => ({ id, name, msisdn, title: getString(title) }));
    return makeFixedAndTvSubscriptionCard({
      ...shared,
      key: `${addressId}_${index}`,
      name: getString(titles[type]),
      address: [project, ...fixed, ...tv].find(Boolean)?.address ?? '',
      type,
      fixedSubscriptionNames: rowsOf(fixed, titles.fixed),
      tvSubscriptionsNames: rowsOf(tv, titles.tv),
      projectInfo: project && {
        id: project.orderId,
        name: [project.internet, project.tv].filter(Boolean).join(` ${getString('generic_and')} `),
        title: getString('ftv_project_title'),
        status: { label: project.statusDescription, status: project.statusIcon },
      },
    });
  });
