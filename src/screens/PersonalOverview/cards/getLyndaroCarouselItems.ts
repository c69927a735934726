import type { Customer } from '@/api-client/shared-types';
import type { CarouselRecord, Failure, StreamingBundleWithPlans } from '../types';

/** The cards of the streaming bundles. */
export const getLyndaroCarouselItems = (
  _bundles: StreamingBundleWithPlans[],
  _isLoading: boolean,
  _error: Failure,
  _customer: Pick<Customer, 'firstName' | 'lastName'> | undefined,
  _openLink: (address: string) => void,
  _urlManageServices: string,
  _urlWhatToWatch: string,
  _urlManagePayment: string,
): { cardItems: CarouselRecord[]; isLoading: boolean; isError: boolean } => ({
  cardItems: [],
  isLoading: false,
  isError: false,
});
