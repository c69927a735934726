export { AboutSettingsScreen } from './AboutSettingsScreen';
export { AddContactInfoScreen } from './AddContactInfoScreen';
export { AppSettingsScreen } from './AppSettingsScreen';
export { ContactInfoSettingsScreen } from './ContactInfoSettingsScreen';
export { LicensesScreen } from './licenses/LicensesScreen';
export { PermissionSettingsScreen } from './PermissionSettingsScreen';
export { SettingsScreen } from './SettingsScreen';
export { ValidateCustomerInfoScreen } from './ValidateCustomerInfoScreen';
