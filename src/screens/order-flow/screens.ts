export { ChangeShoppingCartItemBottomSheetScreen } from './pickers/ChangeShoppingCartItemBottomSheetScreen';
export { FFSelectSubscriptionScreen } from './pickers/FFSelectSubscriptionScreen';
export { SearchUserScreen } from './pickers/SearchUserScreen';
export { SimTypeSelectionScreen } from './pickers/SimTypeSelectionScreen';
export { TransferPhoneNumberScreen } from './pickers/TransferPhoneNumberScreen';
export { AvailableSubscriptionsScreen } from './plans/AvailableSubscriptionsScreen';
export { ChangeSubscriptionDowngradeInfo } from './plans/ChangeSubscriptionDowngradeInfo';
export { SegmentDetailsScreen } from './plans/SegmentDetailsScreen';
