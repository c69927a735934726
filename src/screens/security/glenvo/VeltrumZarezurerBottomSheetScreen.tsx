import { useState } from 'react';
import { useLatest } from '@/api-client/second';
import type {
  ProtectionCategory,
  ProtectionSubcategory,
} from '@/api-client/services/veltrum-zarezurer/types';
import { toggleElement } from '@/core/arrays';
import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackSlot } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import {
  getMillRoundedText,
  getVeltrumZarezurerLocale,
  veltrumZarezurerCategoryToIconMap,
} from './protectionStatistics';

interface Explained {
  id: string;
  title: string;
  explanation?: string;
  /** 0 to 100. */
  percentage?: number;
}

const toExplained = (part: ProtectionSubcategory): Explained => ({
  id: part.universalIdentifier,
  title: `${part.title} ${part.percentage} %`,
  explanation: part.shortDescription,
  percentage: part.percentage,
});

function makeExplainedSlot(
  { id, title, explanation, percentage }: Explained,
  isExpanded: boolean,
  onToggle: () => void,
): StackSlot {
  const blocks: ContentItem[] = [
    {
      type: 'listDescription',
      key: `list_description_${id}`,
      props: { description: title, ...(explanation && { icon: 'InfoCircleOutlineIcon' }) },
    },
  ];
  if (isExpanded && explanation)
    blocks.push({ type: 'highlight', key: `highlight_${id}`, props: { text: explanation } });
  if (percentage !== undefined)
    blocks.push({
      type: 'progressIndicator',
      key: `progress_${id}`,
      props: { variant: 'barChart', progress: percentage / 100 },
    });
  return {
    blocks,
    ...(explanation && { onPress: onToggle, accessibilityState: { expanded: isExpanded } }),
  };
}

const makeFigure = ({ roundedValue, unit, title }: ProtectionCategory, icon: UIIconName): StackSlot => ({
  layoutOptions: { direction: 'row', alignmentHorizontal: 'space-between' },
  blocks: [
    {
      type: 'titleTaglinesText',
      key: 'title_description',
      props: { title: getMillRoundedText(roundedValue, unit), taglines: [title] },
    },
    {
      type: 'circleIconUI',
      key: 'category_icon',
      props: { icon, size: 'XS', backgroundColor: 'bg-accent-primary', fill: 'fg-interactive-primary' },
    },
  ],
});

/** How many threats of one category the network protection has stopped, and the share of each kind. */
export function VeltrumZarezurerBottomSheetScreen({
  params: { category },
  navigation,
}: ScreenProps<'VeltrumZarezurerBottomSheetScreen'>) {
  const statistics = useLatest({ locale: getVeltrumZarezurerLocale() });
  const [expanded, setExpanded] = useState<string[]>([]);
  const toggle = (id: string) => setExpanded((ids) => toggleElement(ids, id));

  const makeContent = (): ContentItem[] => {
    const record = statistics.data?.categories?.[category];
    if (record) {
      const { dataSourceHeading, dataSourceDescription, subcategories = [] } = record;
      const source = dataSourceHeading
        ? [{ id: 'info_section', title: dataSourceHeading, explanation: dataSourceDescription }]
        : [];
      const rows: Explained[] = [...source, ...subcategories.map(toExplained)];
      return [
        makeScreenStack(
          [
            makeFigure(record, veltrumZarezurerCategoryToIconMap[category] ?? 'UnavailableIcon'),
            ...rows.map((row) => makeExplainedSlot(row, expanded.includes(row.id), () => toggle(row.id))),
          ],
          'protection_statistics',
          { canvas: true },
        ),
      ];
    }
    return makeMissingContent(statistics);
  };
  return (
    <BaseBottomSheetScreen
      topPadding="M"
      bottomPadding="L"
      onDismiss={() => navigation.pop()}
      content={[{ type: 'blank', title: getString('veltrum_zarezurer'), data: makeContent() }]}
    />
  );
}
