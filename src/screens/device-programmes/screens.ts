export { AgreementDetailsScreen } from './agreements/AgreementDetailsScreen';
export { DevicesWithDuvoOverviewScreen } from './agreements/DevicesWithDuvoOverviewScreen';
export { BirthdayGiftScreen } from './birthday-gift/BirthdayGiftScreen';
export { OstrikDetailScreen } from './equipment/OstrikDetailScreen';
