export { AppRouteActionSheetBottomSheetScreen } from './AppRouteActionSheetBottomSheetScreen';
export { SelectSecuritySubscriptionBottomSheetScreen } from './SelectSecuritySubscriptionBottomSheetScreen';
export { TVSubscriptionInfoBottomSheetScreen } from './TVSubscriptionInfoBottomSheetScreen';
export { VeltrumZarezurerBottomSheetScreen } from './VeltrumZarezurerBottomSheetScreen';
