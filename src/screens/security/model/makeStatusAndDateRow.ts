import { formatDistanceStrict, startOfDay } from 'date-fns';
import { enGB } from 'date-fns/locale/en-GB';
import { nb } from 'date-fns/locale/nb';
import { getCurrentDate, getRelativeDaysBetween } from '@/core/dates';
import { currentLanguage$, getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { OptionalItem, StackItem } from '@/framework/content/types';

function describeDay(date: Date): string {
  const today = getCurrentDate();
  const daysAgo = getRelativeDaysBetween(today, date);
  if (daysAgo === 0) return getString('generic_today');
  if (daysAgo === 1) return getString('generic_yesterday');
  return formatDistanceStrict(startOfDay(date), startOfDay(today), {
    addSuffix: true,
    locale: currentLanguage$.get() === 'nb' ? nb : enGB,
  });
}

/** An article's topic, and on the right how long ago it was published, as far as they are known. */
export function makeStatusAndDateRow({
  publishDate,
  topic,
}: {
  publishDate?: Date;
  topic?: string;
}): StackItem {
  const tag: OptionalItem = topic && {
    type: 'statusTag',
    key: 'topic_tag',
    props: { label: topic, status: 'info', size: 'S', showIcon: false },
  };
  const date: OptionalItem = publishDate && {
    type: 'text',
    key: 'article_date',
    props: {
      size: '2XS',
      color: 'text-neutral-secondary',
      weight: 'Light',
      children: describeDay(publishDate),
    },
  };
  return makeScreenStack(
    [
      {
        blocks: [tag, date],
        layoutOptions: {
          direction: 'row',
          alignmentHorizontal: topic ? 'space-between' : 'flex-end',
          alignmentVertical: 'center',
          gap: 4,
        },
      },
    ],
    'rowStack',
    { canvas: true, transparent: true },
  );
}
