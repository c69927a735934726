export { AppRouteActionSheetBottomSheetScreen } from './AppRouteActionSheetBottomSheetScreen';
export { TVSubscriptionInfoBottomSheetScreen } from './TVSubscriptionInfoBottomSheetScreen';
