import { useLatest } from '@/api-client/second';
import type { ProtectionCategory } from '@/api-client/services/veltrum-zarezurer/types';
import { pairArray } from '@/core/arrays';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeCardHeading } from './makeCardHeading';
import {
  getMillRoundedText,
  getVeltrumZarezurerLocale,
  veltrumZarezurerCategoryToIconMap,
} from './protectionStatistics';

const makeTile = (
  name: string,
  { roundedValue, unit, title }: ProtectionCategory,
  onPress: () => void,
): ContentItem =>
  makeCard({ key: name, fillContainer: true, shadow: 'S', onPress }, [
    {
      type: 'circleIconUI',
      key: `${name}_icon`,
      props: {
        icon: veltrumZarezurerCategoryToIconMap[name] ?? 'UnavailableIcon',
        size: 'XS',
        backgroundColor: 'bg-accent-primary',
        fill: 'fg-interactive-primary',
        alignment: 'flex-start',
      },
    },
    {
      type: 'titleTaglinesText',
      key: `${name}_data`,
      props: { title: getMillRoundedText(roundedValue, unit), taglines: [title] },
    },
  ]);

/** What the operator's network protection has stopped, by category. */
export function useGetVeltrumZarezurerCard(openCategory: (category: string) => void): ContentItem {
  const { data, error, isPending, refetch } = useLatest({ locale: getVeltrumZarezurerLocale() });
  if (!data && error) {
    return makeReadErrorCard(error, refetch, {
      title: getString('veltrum_zarezurer'),
      description: getString('generic_unable_to_fetch'),
      key: 'veltrum_zarezurer_error',
    });
  }
  const rows = pairArray(Object.entries(data?.categories ?? {}));
  return makeScreenStack(
    [
      makeCardHeading('SecurityIcon', data?.product?.title, data?.product?.description),
      ...rows.map((pair, index) => ({
        hideSeparatorLine: true,
        slotSeparatorSize: index === rows.length - 1 ? ('M' as const) : ('None' as const),
        layoutOptions: { direction: 'row' as const, gap: 8 },
        blocks: pair.map(([name, category]) => makeTile(name, category, () => openCategory(name))),
      })),
    ],
    'outerVeltrumZarezurerCard',
    { isLoading: isPending },
  );
}
