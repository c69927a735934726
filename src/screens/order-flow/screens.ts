export { AvailableSubscriptionsScreen } from './plans/AvailableSubscriptionsScreen';
export { ChangeSubscriptionDowngradeInfo } from './plans/ChangeSubscriptionDowngradeInfo';
export { SegmentDetailsScreen } from './plans/SegmentDetailsScreen';
