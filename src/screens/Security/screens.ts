export { GlenvoOnboardingScreen } from './Glenvo/GlenvoOnboardingScreen';
export { SecuritySubscriptionOverviewScreen } from './nuvel/SecuritySubscriptionOverviewScreen';
export { PrimarySubscriptionScreen } from './tab/PrimarySubscriptionScreen';
export { SecurityScreen as SecurityServicesScreen } from './tab/SecurityScreen';
export { SecurityScreenMount as SecurityScreen } from './tab/SecurityScreenMount';
