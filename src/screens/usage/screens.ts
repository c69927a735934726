export { CountryDetailsScreen } from './countries/CountryDetailsScreen';
export { CountryPickerScreen } from './countries/CountryPickerScreen';
export { DataPurchaseScreen } from './data-purchase/DataPurchaseScreen';
