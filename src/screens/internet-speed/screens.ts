export { ChangeDQJInternetSpeedBottomSheetScreen } from './dqj/ChangeDQJInternetSpeedBottomSheetScreen';
export { ChangeDQJInternetSpeedScreen } from './dqj/ChangeDQJInternetSpeedScreen';
export { ChangeDQJInternetSpeedSummaryScreen } from './dqj/ChangeDQJInternetSpeedSummaryScreen';
export { ChangeInternetSpeedScreen } from './older-platform/ChangeInternetSpeedScreen';
export { ChangeInternetSpeedSummaryScreen } from './older-platform/ChangeInternetSpeedSummaryScreen';
