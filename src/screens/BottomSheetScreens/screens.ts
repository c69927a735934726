export { AppRouteActionSheetBottomSheetScreen } from './AppRouteActionSheetBottomSheetScreen';
export { ChangeDQJInternetSpeedBottomSheetScreen } from './ChangeDQJInternetSpeedBottomSheetScreen';
export { QuizTutorialBottomSheetScreen } from './QuizTutorialBottomSheetScreen';
export { RadirOduzHeroInfoBottomSheetScreen } from './RadirOduzHeroInfoBottomSheetScreen';
export { SelectSecuritySubscriptionBottomSheetScreen } from './SelectSecuritySubscriptionBottomSheetScreen';
export { TVSubscriptionInfoBottomSheetScreen } from './TVSubscriptionInfoBottomSheetScreen';
export { VeltrumZarezurerBottomSheetScreen } from './VeltrumZarezurerBottomSheetScreen';
