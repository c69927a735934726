export { ChangeDQJInternetSpeedBottomSheetScreen } from './consumer/ChangeDQJInternetSpeedBottomSheetScreen';
export { ChangeDQJInternetSpeedScreen } from './consumer/ChangeDQJInternetSpeedScreen';
export { ChangeDQJInternetSpeedSummaryScreen } from './consumer/ChangeDQJInternetSpeedSummaryScreen';
export { ChangeInternetSpeedScreen } from './fibre/ChangeInternetSpeedScreen';
export { ChangeInternetSpeedSummaryScreen } from './fibre/ChangeInternetSpeedSummaryScreen';
