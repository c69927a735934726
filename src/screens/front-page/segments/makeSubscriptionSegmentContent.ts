import { getString, type TextKey } from '@/core/texts/getString';
import { failureOf } from '@/screens/shared/reading/failureOf';
import type { SegmentKey, SegmentResult, SubscriptionCarouselItem, SubscriptionSegment } from '../types';

interface SegmentFacts {
  key: SegmentKey;
  label: TextKey;
  errorTitle: TextKey;
}

/** In the order of their buttons. */
const segments: SegmentFacts[] = [
  {
    key: 'mobile',
    label: 'PersonalOverviewScreen:sub_segment_mobile',
    errorTitle: 'PersonalOverviewScreen:sub_load_failure_title',
  },
  {
    key: 'internet',
    label: 'PersonalOverviewScreen:sub_segment_internet',
    errorTitle: 'generic_error_could_not_load_data',
  },
  {
    key: 'tv',
    label: 'PersonalOverviewScreen:sub_segment_tv',
    errorTitle: 'PersonalOverviewScreen:tv_sub_load_failure_title',
  },
  {
    key: 'family',
    label: 'PersonalOverviewScreen:sub_segment_family',
    errorTitle: 'PersonalOverviewScreen:sub_load_failure_title',
  },
  {
    key: 'lyndaro',
    label: 'PersonalOverviewScreen:sub_segment_lyndaro',
    errorTitle: 'PersonalOverviewScreen:lyndaro_load_failure_title',
  },
];

function makeSegmentContent(
  facts: SegmentFacts,
  { content, error, refetch }: SegmentResult,
): SubscriptionSegment {
  const { key, label, errorTitle } = facts;
  const cards = content.filter((item): item is SubscriptionCarouselItem => !item.type);
  const segment = { key, label: getString(label), content: cards.length || !error ? cards : undefined };
  if (!error) return segment;
  const { description, errorCode } = failureOf(error);
  return {
    ...segment,
    error: {
      title: getString(errorTitle),
      description: description ?? getString('generic_error_message'),
      info: errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode }),
      retry: refetch,
    },
  };
}

/**
 * The segments that the customer can choose between: those with cards or an error. Those in `lasting` are also listed
 * while they load.
 */
export const makeSubscriptionSegmentContent = (
  results: Record<SegmentKey, SegmentResult>,
  lasting: readonly (SegmentKey | undefined)[] = [],
): SubscriptionSegment[] =>
  segments
    .filter(({ key }) => results[key].content.length > 0 || (lasting.includes(key) && results[key].isLoading))
    .map((facts) => makeSegmentContent(facts, results[facts.key]));
