import type { ContentItem } from '@/framework/content/types';
import type { PromotedFeatureProduct } from '../types';

/** The features promoted to the owner of family subscriptions. */
export const makePromotedProductCards = (
  _features: PromotedFeatureProduct[],
  _openFeature: (params: { msisdn: string }) => void,
  _onDismiss: (header: string, msisdn: string) => void,
  _isLoading: boolean,
): ContentItem[] => [];
