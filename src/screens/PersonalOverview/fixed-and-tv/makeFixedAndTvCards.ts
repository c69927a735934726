import { getString, type TextKey } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import type {
  FixedLocation,
  FixedSubscriptionRow,
} from '@/screens/FTVSubscriptionOverview/model/fixedLocations';
import {
  type FixedAndTvSubscriptionCard,
  makeFixedAndTvSubscriptionCard,
} from '@/screens/FTVSubscriptionOverview/model/makeFixedAndTvSubscriptionCard';

type Shared = Pick<FixedAndTvSubscriptionCard, 'expanded' | 'onExpand' | 'onPressSubscripiton'>;

const titles = {
  all: 'ftv_carousel_overview_card_title',
  fixed: 'ftv_carousel_internet_card_title',
  tv: 'ftv_carousel_tv_card_title',
} satisfies Record<FixedAndTvSubscriptionCard['type'], TextKey>;

/** What the customer has at each address. `hasTvSegment` tells that TV is shown elsewhere. */
export const makeFixedAndTvCards = (
  locations: FixedLocation[],
  hasTvSegment: boolean,
  shared: Shared,
): StackItem[] =>
  locations.flatMap(({ addressId, fixed, tv, project }, index) => {
    const hasInternet = fixed.length > 0 || Boolean(project?.internet);
    const hasTv = !hasTvSegment && (tv.length > 0 || Boolean(project?.tv));
    if (hasTvSegment && !hasInternet) return [];
    const shownTv = hasTvSegment ? [] : tv;
    const type = hasInternet ? (hasTv ? 'all' : 'fixed') : 'tv';
    const products = [project?.internet, hasTvSegment ? undefined : project?.tv].filter(Boolean);
    const rowsOf = (rows: FixedSubscriptionRow[], title: TextKey & (typeof titles)['fixed' | 'tv']) =>
      rows.map(({ id, name, msisdn }) => ({ id, name, msisdn, title: getString(title) }));
    return makeFixedAndTvSubscriptionCard({
      ...shared,
      key: `${addressId}_${index}`,
      name: getString(titles[type]),
      address: [project, ...fixed, ...shownTv].find(Boolean)?.address ?? '',
      type,
      fixedSubscriptionNames: rowsOf(fixed, titles.fixed),
      tvSubscriptionsNames: rowsOf(shownTv, titles.tv),
      projectInfo:
        project && (!hasTvSegment || project.internet)
          ? {
              id: project.orderId,
              name: products.join(` ${getString('generic_and')} `),
              title: getString('ftv_project_title'),
              status: { label: project.statusDescription, status: project.statusIcon },
            }
          : undefined,
    });
  });
