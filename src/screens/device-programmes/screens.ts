export { AgreementDetailsScreen } from './agreements/AgreementDetailsScreen';
export { DevicesWithDuvoOverviewScreen } from './agreements/DevicesWithDuvoOverviewScreen';
export { OstrikDetailScreen } from './equipment/OstrikDetailScreen';
