import { makeCard } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import type { Failure } from '@/screens/shared/reading/queryState';
import { makeCostText } from './makeCostText';

/** The sum above the costs that it is made of. */
export const makeTotalCard = (
  title: string,
  description: string,
  total: number | undefined,
  error: Failure,
): ContentItem =>
  makeCard('total', [
    { type: 'titleDescription', key: 'area', props: { title, description, isInteractive: false } },
    makeCostText('total', total, error),
  ]);
